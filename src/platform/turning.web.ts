/** What has a touch screen can be turned; a computer with a mouse stands as it stands. */
export const canBeTurned = () => navigator.maxTouchPoints > 0;
