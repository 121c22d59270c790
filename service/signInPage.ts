/*
 * Builds the pages of the sign-in as HTML: the choice of families and the refusal of an incomplete
 * link. Each choice is a button whose value the form posts back to the page's own address, so the
 * query that began the sign-in goes along with it. Families made here are worded and drawn from
 * their records, while the others have fixed labels and pictures. Text goes through `html`, which
 * escapes it; drawings and styles go in by `raw`, so nothing that a parent typed may become part
 * of them.
 */
import { html, raw } from 'hono/html';
import { profileAge } from '../src/account/profileRules';
import { classLabel } from '../src/content/classes';
import { inks, skins } from '../src/pictures/palette';
import { at } from '../src/pictures/shapes';
import { wordmarkSvg } from '../src/pictures/wordmark';
import { hairdo } from '../tools/art/people';
import { exampleParents, type Family } from './families';

/**
 * All shapes are drawn in a box of 56 by 56 on a round background. The picture is hidden from
 * screen readers because the button's label already says who it is.
 */
const picture = (paper: string, shapes: string) =>
  `<svg viewBox="0 0 56 56" aria-hidden="true"><circle cx="28" cy="28" r="28" fill="${paper}"/>${shapes}</svg>`;

/** A head and shoulders; `behind` and `front` are the hair on either side of the face. */
const portrait = (paper: string, skin: string, shirt: string, behind: string, front: string) =>
  picture(
    paper,
    `<path d="M10 49a20 15 0 0 1 36 0 28 28 0 0 1-36 0z" fill="${shirt}"/>${behind}<rect x="24" y="34" width="8" height="8" rx="4" fill="${skin}"/>` +
      `<circle cx="28" cy="26" r="11.5" fill="${skin}"/>${front}` +
      '<g fill="#2E2A3B"><circle cx="24" cy="27" r="1.4"/><circle cx="32" cy="27" r="1.4"/></g>' +
      '<path d="M24.5 31.5q3.5 3 7 0" fill="none" stroke="#2E2A3B" stroke-width="1.5" stroke-linecap="round"/>',
  );

const hair = '#33262B';
/**
 * Covers part of the face, so it belongs in `front`; SVG paints later shapes over earlier ones.
 */
const fringe = `<path d="M16 26a12 12.5 0 0 1 24 0q-5-1-8-6-5 5-16 6z" fill="${hair}"/>`;

/**
 * The new family is taken out by its position, so it must stay first. Its value 'new' is what the
 * sign-in route looks for; the others carry the id of an existing family. The example labels
 * repeat the keys of `exampleParents`, which `choicesOf` compares with the texts of other
 * families.
 */
const [newFamily, ...examples] = [
  {
    label: 'New family',
    value: 'new',
    image: picture(
      inks.leaf[0],
      `<path d="M13 28 28 15l15 13v14a3 3 0 0 1-3 3H16a3 3 0 0 1-3-3z" fill="${inks.cream[0]}"/>` +
        `<path d="M9.5 28.5 28 12.500l18.5 16a2.6 2.6 0 0 1-3.5 3.800L28 19.5 13 32.300a2.6 2.6 0 0 1-3.5-3.800z" fill="${inks.peach[2]}"/>` +
        `<path d="M28 40.500c-9-6-6.5-12-3-12 2 0 3 2 3 2s1-2 3-2c3.5 0 6 6-3 12z" fill="${inks.rose[2]}"/>`,
    ),
  },
  {
    label: 'Asha (3 years, Nursery)',
    value: exampleParents['Asha (3 years, Nursery)'],
    image: portrait(
      inks.honey[0],
      skins[2],
      inks.rose[2],
      `<circle cx="14.5" cy="19" r="5.5" fill="${hair}"/><circle cx="41.5" cy="19" r="5.5" fill="${hair}"/>`,
      `${fringe}<circle cx="17.5" cy="21" r="2" fill="${inks.rose[2]}"/><circle cx="38.5" cy="21" r="2" fill="${inks.rose[2]}"/>`,
    ),
  },
  {
    label: 'Kabir (6 years, Class 1)',
    value: exampleParents['Kabir (6 years, Class 1)'],
    image: portrait(inks.sky[0], skins[3], inks.teal[2], '', `<path d="M16 25c-2-13 8-14 12-13 7-1 14 3 12 13-2-1-3-4-4-6-6 2-12 1-15 0-2 1-3 4-5 6z" fill="${hair}"/>`),
  },
  {
    label: 'Administrator',
    value: exampleParents.Administrator,
    image: portrait(
      inks.violet[0],
      skins[1],
      inks.violet[2],
      `<path d="M14 27a14 15 0 0 1 28 0v12H14z" fill="${hair}"/>`,
      `${fringe}<g fill="none" stroke="${inks.violet[3]}" stroke-width="1.3"><circle cx="23.7" cy="27" r="3.7"/><circle cx="32.3" cy="27" r="3.7"/></g>`,
    ),
  },
];

/**
 * The order and length of this list and the next decide which entry an id leads to. Changing
 * either gives existing families another portrait.
 */
const hairdos = ['short', 'plaits', 'bob', 'curls', 'bun', 'long'] as const;
const cloths = [inks.leaf, inks.sky, inks.honey, inks.peach, inks.violet, inks.teal, inks.rose];
/** Eyes as simple as these would be lost on the darkest. */
const lighterSkins = skins.slice(0, 5);

/** Always the same for one family. Its id alone chooses: a name doesn't tell what a child looks like. */
function portraitOf({ id }: Family) {
  // Reads two hexadecimal digits of the id and takes the remainder by the length of the list: 'a7'
  // is 167, and 167 % 6 is 5, so the hair is 'long'. The four picks use different places, so that
  // skin, hair, shirt and background vary separately. The id must begin with eight hexadecimal
  // digits.
  const pick = <T>(from: readonly T[], place: number) => from[parseInt(id.slice(place, place + 2), 16) % from.length]!;
  const skin = pick(lighterSkins, 0);
  const cloth = pick(cloths, 4);
  const [behind, front] = hairdo({ skin, hair: pick(hairdos, 2), accent: cloth[1] }).map((drawing) => at(28, 27, drawing, 0.245));
  return portrait(pick(cloths, 6)[0], skin, cloth[2], behind!, front!);
}

/**
 * Returns the name and the bracketed facts separately, so that only the name is isolated for its
 * writing direction. Missing facts drop out: a child without an age gives '(Nursery)'. Without a
 * child the name is 'Family' and the phone ending is shown even when `withPhone` is false.
 */
function describe({ children, learningChild, metadata }: Family, withPhone = false) {
  const child = children.find(({ id }) => id === learningChild);
  const age = profileAge(metadata, learningChild);
  const facts = [
    age && `${age} years`,
    child && classLabel(child.classLevel),
    (withPhone || !child) && metadata.parent_phone && `phone ending in ${String(metadata.parent_phone).slice(-4)}`,
  ];
  return [child?.nickname ?? 'Family', `(${facts.filter(Boolean).join(', ')})`] as const;
}

/** Two that would read alike also tell the ends of their phone numbers. */
function choicesOf(families: readonly Family[]) {
  // The example labels count too, so a family made here that reads like an example also shows its
  // phone ending.
  const texts = [...Object.keys(exampleParents), ...families.map((family) => describe(family).join(' '))];
  return families.map((family) => {
    const text = describe(family).join(' ');
    // The first and last positions differ exactly when the text occurs more than once. The
    // comparison uses texts without phone endings, so every family in a matching group gets one.
    const [name, facts] = describe(family, texts.indexOf(text) !== texts.lastIndexOf(text));
    // A name may be written from right to left.
    return { label: html`<bdi>${name}</bdi> ${facts}`, value: family.id, image: portraitOf(family) };
  });
}

/**
 * The sign-in route's content policy allows inline styles and nothing else to load. Fonts
 * therefore come from the system, and pictures are SVG within the page.
 */
const style = `
  * { box-sizing: border-box; margin: 0 }
  body { min-height: 100dvh; display: grid; place-items: center; padding: 28px 20px; background: ${inks.cream[1]}; color: #2E2A3B; font: 17px/1.45 system-ui, sans-serif }
  main { width: 100%; max-width: 400px }
  .wordmark svg { display: block; width: 190px; height: auto; margin: 0 auto 26px }
  h1 { font-size: 25px; line-height: 1.2; text-align: center }
  p { margin: 8px 0 24px; text-align: center; text-wrap: balance; color: #6B6478 }
  form { display: grid; gap: 12px }
  button { display: flex; align-items: center; gap: 14px; width: 100%; min-height: 76px; padding: 10px 16px 10px 12px; border: 0; border-radius: 24px; overflow: hidden; background: #fff; box-shadow: 0 3px 0 ${inks.cream[2]}; color: inherit; font: 600 17px/1.3 system-ui, sans-serif; text-align: left; cursor: pointer }
  button svg { flex: none; width: 56px }
  button span { overflow-wrap: anywhere; text-wrap: pretty }
  button:hover { background: ${inks.cream[0]} }
  button:active { transform: translateY(2px); box-shadow: none }
  button:focus-visible { outline: 3px solid ${inks.sky[2]}; outline-offset: 2px }
  .quiet { justify-content: center; min-height: 52px; background: none; box-shadow: none; color: #6B6478 }
  @media (min-width: 700px) {
    main { max-width: 760px }
    form { grid-template-columns: 1fr 1fr }
    .quiet { grid-column: 1 / -1 }
  }
`;

/**
 * `content` should come from `html`, whose result is inserted as markup; a plain string would be
 * escaped and shown as text.
 */
const page = (title: string, content: unknown) => html`<!doctype html>
  <html lang="en">
    <head>
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width, initial-scale=1" />
      <title>${title}</title>
      <style>
        ${raw(style)}
      </style>
    </head>
    <body>
      <main>
        <div class="wordmark" role="img" aria-label="Tembari">${raw(wordmarkSvg)}</div>
        ${content}
      </main>
    </body>
  </html>`;

/**
 * With an empty list the page still offers the new family and the examples, which is what a
 * visitor through a tunnel gets. Only the pressed button is submitted, so all of them can share
 * the name `family`.
 */
export const signInPage = (madeHere: readonly Family[]) =>
  page(
    'Choose a family · Tembari',
    html`<h1>Who is signing in?</h1>
      <p>On this computer, this page stands in for Google.</p>
      <form method="post">
        ${[newFamily, ...choicesOf(madeHere), ...examples].map(
          ({ label, value, image }) => html`<button name="family" value="${value}">${raw(image)}<span>${label}</span></button>`,
        )}
        <button class="quiet" name="family" value="">Cancel</button>
      </form>`,
  );

/**
 * Depends on nothing in the request, so it is built once and used for every refusal.
 */
export const refusalPage = page(
  'Sign-in · Tembari',
  html`<h1>This sign-in link is not complete</h1>
    <p>Go back to Tembari and choose “Continue with Google” again.</p>`,
);
