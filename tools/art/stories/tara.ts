import { unpainted } from './unpainted';

export const tara = unpainted(4);
