/** The controls' pictures: no child needs to read them. */
const icon = (inside: string) => `<svg viewBox="0 0 48 48" aria-hidden="true">${inside}</svg>`;
/**
 * Spliced into path tags, which then add their own stroke colour and width. Without fill="none"
 * SVG would fill an open curve such as a sound wave with black. As a bare run of attributes it
 * works just inside a tag, in a template string.
 */
const line = 'fill="none" stroke-linecap="round" stroke-linejoin="round"';

/**
 * The loudspeaker that soundOn and soundOff share, so switching changes nothing but the marks
 * beside it. It spans x 8 to 25, which leaves the room from x 31 on for waves or a cross. The
 * second path lightens the upper half and has to come after the first to lie on top.
 */
const cone = '<path d="M8 19h7l10-8v26l-10-8H8z" fill="#5b7f5e"/><path d="M8 19h7l10-8v7l-9 6H8z" fill="#8bb07f"/>';

/**
 * Ready-made markup strings, drawn in the 48 by 48 box that icon() sets up. The colours are fixed
 * in the paths, so they don't follow the text colour of a button. The svg is hidden from screen
 * readers, so a control that shows one needs a label of its own.
 */
export const icons = {
  guide: icon(
    '<path d="M24 12C18 8 11 8 6 10v26c5-2 12-2 18 2 6-4 13-4 18-2V10c-5-2-12-2-18 2z" fill="#e08a55"/><path d="M24 12C18 8 11 8 8 9v24c5-1 11-1 16 3z" fill="#fff6df"/><path d="M24 12c6-4 13-4 16-3v24c-5-1-11-1-16 3z" fill="#f6e4bf"/><path d="M11 27c1-7 4-9 7-9 0-3 2-4 4-3v3c-2 0-2 2-2 4v5h-2v-3h-3v3h-2v-3z" fill="#5f9c74"/><path d="M29 17h8M29 22h8M29 27h5" stroke="#c9a677" stroke-width="2.4" stroke-linecap="round"/>',
  ),
  soundOn: icon(`${cone}<path d="M31 18q5 6 0 12M36 13q9 11 0 22" ${line} stroke="#e08a55" stroke-width="3.6"/>`),
  soundOff: icon(`${cone}<path d="M31 19l10 10M41 19L31 29" ${line} stroke="#c0604a" stroke-width="4"/>`),
  zoomOut: icon(`<path d="M13 24h22" ${line} stroke="#5b7f5e" stroke-width="5.5"/>`),
  zoomIn: icon(`<path d="M13 24h22M24 13v22" ${line} stroke="#5b7f5e" stroke-width="5.5"/>`),
  next: icon(
    '<ellipse cx="15" cy="31" rx="6" ry="7" fill="#c98a56"/><circle cx="8" cy="21" r="3" fill="#c98a56"/><circle cx="15" cy="18" r="3.2" fill="#c98a56"/><circle cx="22" cy="21" r="3" fill="#c98a56"/><path d="M28 15l11 9-11 9z" fill="#5b7f5e" stroke="#5b7f5e" stroke-width="3" stroke-linejoin="round"/>',
  ),
  call: icon(
    `<path d="M6 34c0-13 7-21 17-21 6 0 9 3 9 6l-9 4 8 4c-1 4-6 5-9 5l-1 6H6z" fill="#69a982"/><path d="M6 34c0-13 7-21 17-21 2 0 4 .4 5 1-9 1-15 8-16 24H6z" fill="#8dc69b"/><circle cx="22" cy="19" r="2.1" fill="#304641"/><path d="M36 19q3 4 0 9M41 15q6 8 0 17" ${line} stroke="#e0a243" stroke-width="3"/>`,
  ),
  lead: icon(
    '<g fill="#a9794e"><ellipse cx="14" cy="35" rx="4.6" ry="5.6"/><circle cx="8.6" cy="27" r="2.2"/><circle cx="14" cy="25" r="2.4"/><circle cx="19.4" cy="27" r="2.2"/><ellipse cx="33" cy="20" rx="4.6" ry="5.6"/><circle cx="27.6" cy="12" r="2.2"/><circle cx="33" cy="10" r="2.4"/><circle cx="38.4" cy="12" r="2.2"/></g>',
  ),
  close: icon(`<path d="M15 15l18 18M33 15L15 33" ${line} stroke="#7a5a45" stroke-width="5"/>`),
} as const;
