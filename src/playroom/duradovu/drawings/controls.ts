/** Small pictures for the page's buttons. */
import { inks } from '../../../pictures/palette';
import { dot, line, oval, path } from '../../../pictures/shapes';

const { cream, honey, violet, rose } = inks;
/**
 * The picture has no width or height of its own, so the page's styles must size it. It is hidden
 * from screen readers, so a button that shows it needs its name from elsewhere. The body goes in
 * as markup, unescaped.
 */
const picture = (size: string, body: string) => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${size}" aria-hidden="true">${body}</svg>`;

/**
 * The argument is the present state, not what a press would do: muted gives a dull speaker with a
 * rose cross, otherwise a bright one with two honey waves. The disc comes first in the markup,
 * since later shapes cover earlier ones.
 */
export const soundPicture = (muted: boolean) =>
  picture(
    '0 0 48 48',
    dot(24, 24, 23, violet[3], 'opacity=".85"') +
      path('M11 19H17L26 12V36L17 29H11Z', muted ? violet[1] : cream[1]) +
      (muted ? line('M31 20L38 28M38 20L31 28', rose[1], 3.4) : line('M31 19Q34 24 31 29M35.5 15Q41 24 35.5 33', honey[1], 3.2)),
  );

/** Somebody speaks. */
export const hintPicture = picture('0 0 34 34', path('M17 4C26 4 31 9 31 15.5S26 27 17 27Q14.5 27 12.5 26.5L6 31L7.5 24Q3 21 3 15.5C3 9 8 4 17 4Z', honey[1]) + dot(10.5, 15.5, 2.3, violet[3]) + dot(17, 15.5, 2.3, violet[3]) + dot(23.5, 15.5, 2.3, violet[3]));

/** A bird of light with a tune in its beak, in the colour of where it comes from. */
export const tuneBird = (light: string) =>
  picture(
    '0 0 88 72',
    `<radialGradient id="shine"><stop offset="0" stop-color="${light}" stop-opacity=".9"/><stop offset="1" stop-color="${light}" stop-opacity="0"/></radialGradient>` +
      dot(42, 38, 34, 'url(#shine)') +
      path('M14 38L2 28L8 44L4 54Z', violet[2]) +
      path('M12 42Q14 20 38 20Q46 12 56 16Q64 20 62 32Q60 56 36 56Q18 56 12 42Z', light) +
      path('M20 38Q30 24 44 34Q46 48 30 48Q22 46 20 38Z', violet[1], 'opacity=".75"') +
      path('M61 22L72 27L61 31Z', honey[2]) +
      dot(53, 24, 3.4, '#2E2A3B') + dot(52, 22.8, 1.2, '#fff') +
      line('M74 30V12L84 9V24', cream[0], 3) + oval(71, 31, 4.6, 3.6, cream[0]) + oval(81, 25, 4.6, 3.6, cream[0]),
  );
