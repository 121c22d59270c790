/** Things that lie beside the garden: their dark edge keeps them in sight before any picture. */
const icon = (inside: string) =>
  `<svg viewBox="0 0 52 50" aria-hidden="true"><g fill="none" stroke="#51495A" stroke-width="1.7" stroke-linejoin="round" stroke-linecap="round">${inside}</g></svg>`;

/**
 * SVG paints in the order written: the handle and the two toys come first, so that the basket and
 * its rim cover their lower ends. Shapes without a stroke of their own take the dark edge from the
 * group.
 */
export const basketIcon = icon(
  '<path fill="#b98250" d="M11 25Q11 4 26 4T41 25H36.5Q36.5 8.5 26 8.5T15.5 25Z"/><path fill="#52b5a6" d="M18 14h8v12h-8Z"/><circle cx="32" cy="20" r="6" fill="#e4604e"/>' +
    '<path fill="#d9a468" d="M8 27H44L40 44Q39 47 36 47H16Q13 47 12 44Z"/><path stroke="#a06d42" d="M17 29l2 16M26 29v16M35 29l-2 16M10.5 34H41.5M12 40H40"/><path fill="#ecc38d" d="M7 23H45Q48 26.5 45 30H7Q4 26.5 7 23Z"/>',
);
/**
 * The meadow has its stroke switched off, so it lies on the folds without an edge. The dashed
 * trail and its red end come last, to stay on top.
 */
export const mapIcon = icon(
  '<path fill="#f8ebc8" d="M5 12L19 6V40L5 46Z"/><path fill="#ecdcae" d="M19 6L33 12V46L19 40Z"/><path fill="#f8ebc8" d="M33 12L47 6V40L33 46Z"/><path fill="#b7d58d" stroke="none" d="M7 34Q12 28 18 31V39L7 43.5ZM34 15Q40 20 46 14V9L34 13.5Z"/>' +
    '<path stroke="#2f9d97" stroke-width="3" stroke-dasharray="3.6 4.6" d="M11 36Q14 20 24 25T39 24"/><circle cx="40" cy="21" r="4.6" fill="#e4604e"/>',
);
