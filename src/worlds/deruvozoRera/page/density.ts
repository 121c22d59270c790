/** Device pixels to each pixel of the page; more than two can't be seen, and cost as much again. */
export const density = () => Math.min(2, window.devicePixelRatio);
