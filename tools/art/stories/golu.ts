import { unpainted } from './unpainted';

export const golu = unpainted(6);
