import { unpainted } from './unpainted';

export const butterfly = unpainted(4);
