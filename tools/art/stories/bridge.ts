import { unpainted } from './unpainted';

export const bridge = unpainted(4);
