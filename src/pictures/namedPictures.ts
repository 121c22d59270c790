/*
 * Gathers pieces of SVG markup under short names, each with a label and the emoji it answers to.
 * The art comes from three places: nursery things used as they are, object drawings moved and
 * shrunk to fit, and shapes written out here. All of it is laid out on a frame from (0, 0) to
 * (100, 100) and has no svg element around it, so whoever shows it must supply one with that view
 * box. The strings are put together once, when the module loads, so the imported drawings must be
 * complete by then.
 */
import { things } from './nursery/things';
import { elephant } from './objects/animals';
import { objectDrawings } from './objects/drawings';

/**
 * Fits an object drawing, which has its origin in the middle, into the 100 by 100 frame. The scale
 * works first and the shift second, so a point (x, y) lands on (50 + 0.68x, 50 + 0.68y): the
 * origin goes to (50, 50), and anything within about 73 units of it on either axis stays inside.
 * The name must be one that objectDrawings has, because a template writes a missing value as the
 * text 'undefined'.
 */
const thing = (name: string) => `<g transform="translate(50 50) scale(.68)">${objectDrawings[name]}</g>`;
/**
 * A plain circle in the middle of the frame. A radius of 35 covers 15 to 85 on both axes; one
 * above 50 would be cut off at the edge.
 */
const disc = (radius: number, fill: string) => `<circle cx="50" cy="50" r="${radius}" fill="${fill}"/>`;

/**
 * One row of the table. The key of the row is a name for code to use, while label and emoji tie
 * the picture to what a reader sees.
 */
interface NamedPicture {
  /**
   * Written out by hand, since it cannot be worked out from the key: 'book' is labelled 'Books'
   * and 'kite' is labelled 'Red kite'.
   */
  label: string;
  /** The emoji that this picture stands for. */
  emoji: readonly string[];
  /**
   * Markup for the inside of an svg element, painted in the order written. Attributes that a shape
   * leaves out, such as line caps, come from the element it is put into.
   */
  art: string;
}

/** The pictures of the commonest emoji, drawn for the app. */
export const namedPictures: Readonly<Record<string, NamedPicture>> = {
  apple: { label: 'Apple', emoji: ['🍎'], art: things.apple },
  banana: { label: 'Banana', emoji: ['🍌'], art: things.banana },
  bird: { label: 'Bird', emoji: ['🐦'], art: things.bird },
  blue: { label: 'Blue circle', emoji: ['🔵'], art: disc(35, '#679acb') },
  book: {
    label: 'Books',
    emoji: ['📚', '📖', '📘'],
    art:
      '<path fill="#24695F" d="M4 24Q4 20 8 20H92Q96 20 96 24V82Q96 86 92 86H58Q50 92 42 86H8Q4 86 4 82Z"/><path fill="#FFFDF3" stroke="#46A093" d="M50 24C40 14 22 12 10 16V76C22 72 40 74 50 83Z"/><path fill="#F6E7CD" stroke="#46A093" d="M50 24C60 14 78 12 90 16V76C78 72 60 74 50 83Z"/>' +
      '<path fill="none" stroke="#CDBE9F" stroke-width="3.5" d="M18 30C26 28 34 30 41 34M18 42C26 40 34 42 41 46M18 54C26 52 34 54 41 58M59 46C66 42 74 40 82 42M59 58C66 54 74 52 82 54"/><path fill="#E2657A" d="M66 15.5C70 14.5 74 14 78 14V38L72 32L66 39Z"/>',
  },
  broccoli: { label: 'Broccoli', emoji: ['🥦'], art: thing('broccoli') },
  butterfly: { label: 'Butterfly', emoji: ['🦋'], art: things.butterfly },
  car: { label: 'Car', emoji: ['🚗'], art: thing('car') },
  cat: { label: 'Cat', emoji: ['🐈', '🐱'], art: things.cat },
  chair: { label: 'Chair', emoji: ['🪑'], art: thing('chair') },
  circle: { label: 'Circle', emoji: ['●'], art: disc(34, '#759ca8') },
  elephant: { label: 'Elephant', emoji: ['🐘'], art: `<g transform="translate(50 48) scale(.66)">${elephant(['#A9B4C4', '#8390A4', '#E3E8EF'])}</g>` },
  fish: {
    label: 'Fish',
    emoji: ['🐟'],
    art:
      '<path fill="#2F77A8" d="M26 50L6 30C3 27 0 30 1 34C4 44 4 56 1 66C0 70 3 73 6 70ZM38 28C42 14 60 10 72 16C68 22 66 26 66 32ZM44 72C46 84 58 88 66 86C64 80 64 76 66 70Z"/><path fill="#6BAFD8" d="M97 51C88 26 58 14 34 32C26 38 21 45 19 50C21 55 26 62 34 68C58 86 88 76 97 51Z"/><path fill="#4B94C4" d="M97 51C88 76 58 86 34 68C28 63 24 58 21 54C46 70 78 68 97 51Z"/>' +
      '<path fill="#2F77A8" d="M56 52C46 44 34 46 30 54C38 62 50 62 56 52Z"/><path fill="none" stroke="#DDF0FA" stroke-width="3.5" d="M67 32C61 43 61 56 67 67M40 36C44 33 49 31 54 30"/><circle cx="80" cy="43" r="5.5" fill="#2E2A3B"/><circle cx="78" cy="41" r="2" fill="#FFFFFF"/><path fill="none" stroke="#1F4F72" stroke-width="3" d="M94 56C90 59 86 59 83 57"/>',
  },
  kite: {
    label: 'Red kite',
    emoji: ['🪁'],
    art:
      '<path fill="none" stroke="#8A5F40" stroke-width="3" d="M34 66C22 74 34 82 22 88C16 91 10 90 6 96"/><path fill="#FBC95A" d="M28 72L16 68L20 80ZM28 72L40 77L36 65ZM22 88L12 82L12 93ZM22 88L33 94L31 83Z" stroke="#FBC95A"/>' +
      '<path fill="#E5533D" stroke="#E5533D" stroke-width="5" d="M90 8L82 58L34 66L42 18Z"/><path fill="#C23D33" d="M90 8L82 58L34 66Z" stroke="#C23D33" stroke-width="5"/><path fill="#FBC95A" d="M62 26L72 37L62 48L52 37Z" stroke="#FBC95A" stroke-width="3"/><path fill="none" stroke="#8F2A2A" stroke-width="2.5" d="M90 8L34 66M42 18C58 26 74 42 82 58"/>',
  },
  mango: { label: 'Mango', emoji: ['🥭'], art: thing('mango') },
  moon: { label: 'Moon', emoji: ['🌙'], art: thing('moon') },
  plant: { label: 'Plant', emoji: ['🌱'], art: things.sprout },
  red: { label: 'Red circle', emoji: ['🔴'], art: disc(35, '#d9685f') },
  spark: {
    label: 'Sparkle',
    emoji: ['✳', '✦', '✧'],
    art: '<path fill="#FBC95A" stroke="#FBC95A" stroke-width="5" d="M46 8C50 34 58 44 86 50C58 56 50 66 46 94C42 66 34 56 8 50C34 44 42 34 46 8Z"/><path fill="#EBA234" d="M46 94C50 66 58 56 86 50C66 50 50 54 46 94Z"/><path fill="#FFE9B0" d="M84 8C85.5 16 88 18.5 96 20C88 21.5 85.5 24 84 32C82.5 24 80 21.5 72 20C80 18.5 82.5 16 84 8ZM82 74C83 79 85 81 90 82C85 83 83 85 82 90C81 85 79 83 74 82C79 81 81 79 82 74Z" stroke="#FBC95A"/>',
  },
  square: { label: 'Square', emoji: ['■'], art: '<rect x="18" y="18" width="64" height="64" rx="4" fill="#8fb08c"/>' },
  star: { label: 'Star', emoji: ['⭐', '🌟'], art: thing('star') },
  strawberry: { label: 'Strawberry', emoji: ['🍓'], art: thing('strawberry') },
  sun: { label: 'Sun', emoji: ['☀', '🌞'], art: things.sun },
  tree: { label: 'Tree', emoji: ['🌳'], art: thing('tree') },
  triangle: { label: 'Triangle', emoji: ['▲'], art: '<path d="M50 15L88 82H12Z" fill="#d99a6c"/>' },
  umbrella: {
    label: 'Umbrella',
    emoji: ['☔'],
    art:
      '<path fill="none" stroke="#6F4C30" stroke-width="6" d="M50 48V82C50 96 30 96 30 82"/><path fill="#8D70CB" d="M4 56C4 30 24 12 50 12C76 12 96 30 96 56C90 49 80 49 74 56C66 48 57 48 50 56C43 48 34 48 26 56C20 49 10 49 4 56Z"/><path fill="#BFA6E8" d="M50 12C34 20 26 38 26 56C20 49 10 49 4 56C4 30 24 12 50 12ZM50 12C66 20 74 38 74 56C66 48 57 48 50 56Z"/><path stroke="#6F4C30" stroke-width="5" d="M50 12V7"/>' +
      '<path fill="#5FB0E0" d="M14 66C18 72 19 74 19 77A5 5 0 0 1 9 77C9 74 10 72 14 66ZM70 66C74 72 75 74 75 77A5 5 0 0 1 65 77C65 74 66 72 70 66ZM88 74C92 80 93 82 93 85A5 5 0 0 1 83 85C83 82 84 80 88 74Z"/>',
  },
  water: { label: 'Water drop', emoji: ['💧'], art: things.water },
  yellow: { label: 'Yellow circle', emoji: ['🟡'], art: disc(35, '#eac45c') },
};
