/** The space beside and below a screen's content. The content never ends under the device's home bar. */
export const sidePadding = (windowWidth: number) => (windowWidth <= 390 ? 16 : 24);

export const bottomPadding = (asked: unknown, inset: number) => Math.max(typeof asked === 'number' ? asked : 24, inset + 16);
