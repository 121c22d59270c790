const marks: Readonly<Record<string, string>> = { '&': '&amp;', '<': '&lt;', '>': '&gt;', '"': '&quot;', "'": '&#39;' };

export const escapeText = (text: string | null | undefined) => String(text ?? '').replace(/[&<>"']/g, (mark) => marks[mark]!);

export const placedAt = (x: number, y: number, scale: number) => `transform="translate(${x} ${y}) scale(${scale})"`;

/** Round ends and joins, which most of the drawings count on. */
export const round = 'stroke-linecap="round" stroke-linejoin="round"';

/** A drawing made for a 100 × 100 frame, centred on the origin instead. */
export const centred = (art: string, size = 136) => `<g transform="translate(${-size / 2} ${-size / 2}) scale(${size / 100})">${art}</g>`;
