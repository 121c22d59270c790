/** Where the river narrows and dinosaurs can cross. */
export const FORD = 1688;

export const riverY = (x: number) => 660 + 0.242 * x + 87 * Math.sin(x / 406) + 46 * Math.sin(x / 161);

/** From the middle to the bank. */
export const riverWidth = (x: number) =>
  59 + 17 * Math.sin(x / 320 + 2) + 44 * Math.exp(-((x - 3340) ** 2) / 370000) - 34 * Math.exp(-((x - FORD) ** 2) / 30000);
