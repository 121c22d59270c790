/**
 * Wraps hand-drawn shapes in a whole SVG document and files each one under the emoji it shows, so
 * that a value can be used as a picture without further work. The root sets a 36 by 36 frame and
 * gives no width or height, so the size comes from wherever the picture is put. Round caps and
 * joins set on the root pass down to the strokes in the body and lengthen them: the foot of the
 * clock ends at (7.5, 33) with a stroke of 3.4, so its cap reaches y 34.7, still inside the frame.
 * Shapes are painted in the order written, so shade and highlights must follow the surface they
 * lie on.
 */
const drawing = (body: string) => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 36 36" stroke-linecap="round" stroke-linejoin="round">${body}</svg>`;

/** Emoji that the library has no picture of. */
export const furtherEmoji: Readonly<Record<string, string>> = {
  '⏰': drawing(
    '<path fill="none" stroke="#A5435C" stroke-width="3.4" d="M10 29.5L7.5 33M26 29.5L28.5 33"/><path fill="#DC7088" d="M3.6 12.6A6.4 6.4 0 0 1 12.6 3.6ZM32.4 12.6A6.4 6.4 0 0 0 23.4 3.6Z"/>' +
      '<circle cx="18" cy="19" r="14" fill="#DC7088"/><path fill="#A5435C" d="M27 8.3A14 14 0 0 1 18 33C27 29 31 18 27 8.3Z"/><circle cx="18" cy="19" r="10.5" fill="#FFFDF8"/><path fill="none" stroke="#2E2A3B" stroke-width="2.4" d="M18 12.5V19L22.5 21.5"/>',
  ),
  '🗣': drawing(
    '<path fill="#3A7CAA" d="M3 35C3 29 5 27.5 5 24C2.5 21 2 17.5 2.5 14C3.5 7.5 8.5 4 14 4C20.5 4 24.5 8.5 24.5 14.5C24.5 16 26.5 18.5 27 20C27.3 21 26.6 21.5 25.2 21.7L25.4 23.5L21.5 24.5L25 26.5C24.8 29 23.5 30 21 30H17.5V35Z"/>' +
      '<path fill="#6BAFD8" d="M3.4 33C3.8 28.5 5 27.5 5 24C2.5 21 2 17.5 2.5 14C3.5 7.5 8.5 4 14 4C17 4 19.5 5 21.3 6.6C12 6 7 12 9.5 20C11 25 9 30 8.5 35H3.2Z"/>' +
      '<path fill="none" stroke="#EBA234" stroke-width="2.6" d="M29 22L33.5 19.5M29.5 25.5H34.5M29 29L33 31.5"/>',
  ),
  '🍿': drawing(
    '<circle cx="8.5" cy="13.5" r="4.8" fill="#FBC95A"/><circle cx="27.5" cy="13.5" r="4.8" fill="#EBA234"/><circle cx="13.5" cy="8" r="5" fill="#FFD978"/><circle cx="22.5" cy="7.5" r="5.2" fill="#FBC95A"/><circle cx="18" cy="13.5" r="5.6" fill="#FFE9B0"/><circle cx="7.5" cy="12.5" r="2.6" fill="#FFE9B0"/><circle cx="12.5" cy="6.5" r="2.6" fill="#FFF6E6"/><circle cx="21.5" cy="5.8" r="2.6" fill="#FFE9B0"/><circle cx="26.5" cy="12.3" r="2.4" fill="#FFD978"/>' +
      '<path fill="#E5533D" d="M5.5 16.5H30.5L27.4 33.2C27.2 34.4 26.4 35 25.2 35H10.8C9.6 35 8.8 34.4 8.6 33.2Z"/><path fill="#FFFDF8" d="M10.6 16.5H15.6L16 35H12.6ZM20.4 16.5H25.4L23.4 35H20Z"/><path fill="#C23D33" d="M25.4 16.5H30.5L27.4 33.2C27.2 34.4 26.4 35 25.2 35H23.4Z"/>',
  ),
  '🥫': drawing(
    '<path fill="#8E9BAE" d="M6 7V30C6 32.8 11.4 35 18 35C24.6 35 30 32.8 30 30V7Z"/><path fill="#C9D3DF" d="M6 7V30C6 32.8 11.4 35 18 35C20 35 21.8 34.8 23.4 34.5V7Z"/>' +
      '<path fill="#46A093" d="M6 12V27C8 29.6 12.6 31 18 31C23.4 31 28 29.6 30 27V12C28 14.6 23.4 16 18 16C12.6 16 8 14.6 6 12Z"/><path fill="#24695F" d="M23.4 15.5C26.4 14.8 28.8 13.6 30 12V27C28.8 28.6 26.4 29.8 23.4 30.5Z"/>' +
      '<circle cx="15" cy="23" r="5" fill="#FBC95A"/><path fill="#EBA234" d="M18.8 19.8A5 5 0 0 1 12 27C15.6 27 18.8 24 18.8 19.8Z"/><ellipse cx="18" cy="6.5" rx="12" ry="4.5" fill="#E3EAF1"/><ellipse cx="18" cy="6.8" rx="8.8" ry="2.8" fill="#A9B6C6"/><path fill="none" stroke="#E3EAF1" stroke-width="1.8" d="M18 6.8C20 4.6 24.4 5 23.6 6.8C23 8 20 7.6 18 6.8"/>',
  ),
  '🏅': drawing(
    '<path fill="#8D70CB" d="M7 1H16L21 14L15 18Z"/><path fill="#5B4494" d="M29 1H20L15 14L21 18Z"/><path fill="#BFA6E8" d="M10 1H13L18.6 15.4L16.6 17Z"/><circle cx="18" cy="24" r="11" fill="#EBA234"/><path fill="#FBC95A" d="M18 13A11 11 0 1 0 25.6 32C18 32 13.5 20 22 13.8A11 11 0 0 0 18 13Z"/><circle cx="18" cy="24" r="8" fill="#FFE9B0"/>' +
      '<path fill="#EE8C66" stroke="#EE8C66" stroke-width="1.2" d="M18 18.6L19.7 22.1L23.5 22.6L20.7 25.2L21.4 29L18 27.2L14.6 29L15.3 25.2L12.5 22.6L16.3 22.1Z"/>',
  ),
};
