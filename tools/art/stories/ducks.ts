import { unpainted } from './unpainted';

export const ducks = unpainted(4);
