/** Whether this device can be held upright or sideways. */
export const canBeTurned = () => true;
