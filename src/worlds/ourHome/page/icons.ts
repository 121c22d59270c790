/** Line icons on a grid of 24 units. */
const drawn = (inside: string) => `<svg viewBox="0 0 24 24" aria-hidden="true">${inside}</svg>`;
/**
 * Shared by the sound and muted icons, so only the waves or the cross change when the button is
 * pressed.
 */
const speaker = '<path d="M4 9.5v5h3.5L12 18.5v-13L7.5 9.5Z"/>';

/**
 * Ready SVG texts for innerHTML. All keys but muted are also ids of buttons, which showControls
 * fills by that name, so a renamed key must change there too. The muted icon has no button of its
 * own: it takes the place of the sound icon. The drawings are hidden from screen readers, so a
 * button needs a label of its own.
 */
export const icons = {
  back: drawn('<path d="M19 12H5m6-6-6 6 6 6"/>'),
  sound: drawn(`${speaker}<path d="M15.5 9a4 4 0 0 1 0 6M18 6.5a7.5 7.5 0 0 1 0 11"/>`),
  muted: drawn(`${speaker}<path d="m16 9.5 5 5m0-5-5 5"/>`),
  mapToggle: drawn('<path d="m3 11 9-7.5 9 7.5M5.5 9.5V20h13V9.5M10 20v-5.5h4V20"/>'),
  previous: drawn('<path d="m15 5-7 7 7 7"/>'),
  next: drawn('<path d="m9 5 7 7-7 7"/>'),
};

/** In the order of the room numbers. */
export const roomIcons = [
  '<path d="M12 21v-9m0 0c0-4-3-6-7-6 0 4 3 6 7 6Zm0-2c0-4 2.5-6 7-6 0 4-3 6-7 6Z"/>',
  '<path d="M4 10h16l-1.2 8a2 2 0 0 1-2 2H7.2a2 2 0 0 1-2-2ZM2.5 10h19M9 7c-1-1.5 1-2 0-3.5M14 7c-1-1.5 1-2 0-3.5"/>',
  '<path d="M3 19V6m0 10h18v3m0-3v-3a3 3 0 0 0-3-3H9v6M6 12h.01"/>',
  '<path d="M3 12h18v1a6 6 0 0 1-6 6H9a6 6 0 0 1-6-6ZM6 12V5.5A2 2 0 0 1 10 5M7 21l1-2m9 2-1-2"/>',
  '<path d="M5 3h14v18H5ZM5 7h14M8 5h.01"/><circle cx="12" cy="14" r="4"/>',
  '<path d="M3 9h18M6 9v11M18 9v11M9 9c0-3 6-3 6 0"/>',
  '<path d="M5 11V8a2 2 0 0 1 2-2h10a2 2 0 0 1 2 2v3M3 12a2 2 0 0 1 4 0v2h10v-2a2 2 0 0 1 4 0v6H3Z"/>',
  '<path d="M4 13h7v7H4Zm9 0h7v7h-7ZM8.5 4h7v7h-7Z"/>',
].map(drawn);
