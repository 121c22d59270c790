import { unpainted } from './unpainted';

export const robot = unpainted(4);
