/** The music under the book goes round: eight bars of four beats, in seconds. */
export const tuneSeconds = (32 * 60) / 84;

/** Its recording runs on a little, so that any moment this soon after its silence can be the seam. */
export const seam = 0.15;
