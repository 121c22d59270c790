import { unpainted } from './unpainted';

export const chukchuk = unpainted(3);
