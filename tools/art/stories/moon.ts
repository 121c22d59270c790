import { unpainted } from './unpainted';

export const moon = unpainted(6);
