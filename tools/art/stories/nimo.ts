import { unpainted } from './unpainted';

export const nimo = unpainted(3);
