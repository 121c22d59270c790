/*
 * Builds a whole game page when the module loads, with its styles and script inside. The page
 * itself holds the state: a dish is free while it has no child nodes, and a food is used once its
 * button is disabled. A tap copies the food's drawing into the first free dish; when none is left,
 * the photo button appears. That button puts the class `taken` on the body, by which the styles
 * swap the foods for the picture, and "again" undoes all of it. The dishes must stay free of even
 * a space, which would count as content.
 */
import { html, raw } from 'hono/html';
import { nurseryArtSvg } from '../src/pictures/nurseryArt';

/**
 * Each name is both the button's spoken label and the key of its drawing, so it must be one that
 * `nurseryArtSvg` knows. Six foods face three dishes: after tomato and carrot one dish is free and
 * the game asks for the next turn; banana fills it, and the other three foods stay unused. A
 * finger's tap raises `pointerdown` and then `click`, but the button is disabled by then, so the
 * food is packed once. Drawings and script go in through `raw`, because Hono would otherwise
 * escape their quotes and angle brackets.
 */
const foods = ['tomato', 'carrot', 'banana', 'orange', 'apple', 'bean'];

/** Packs what is tapped into the next free dish. The photo is a drawn one: no camera ever opens. */
const play = `
const dishes = [...document.querySelectorAll('.dish')];
const say = (text) => (document.querySelector('h1').textContent = text);
function pack(event) {
  const food = event.target.closest('button');
  const dish = dishes.find((one) => !one.hasChildNodes());
  if (!food || food.disabled || !dish) return;
  dish.append(food.querySelector('svg').cloneNode(true));
  food.disabled = true;
  const left = dishes.filter((one) => !one.hasChildNodes()).length;
  say(left ? 'Yum! Whose turn is it now?' : 'Lunch is ready! Cheek to cheek, now smile.');
  document.querySelector('.photo').hidden = left > 0;
}
// Two play here at once, and a browser clicks for one finger alone. A key only clicks.
for (const touch of ['pointerdown', 'click']) document.querySelector('.foods').addEventListener(touch, pack);
document.querySelector('.photo').addEventListener('click', () => {
  document.body.classList.add('taken');
  say('What a lovely picture of you two!');
});
document.querySelector('.again').addEventListener('click', () => {
  for (const dish of dishes) dish.replaceChildren();
  for (const food of document.querySelectorAll('.foods button')) food.disabled = false;
  document.querySelector('.photo').hidden = true;
  document.body.classList.remove('taken');
  say('One picks, one packs. What shall we eat?');
});`;

/** A game for two, side by side: pack a lunch, then take a picture of each other. */
export const playTogetherPage = html`<!doctype html>
  <html lang="en">
    <head>
      <meta charset="utf-8" />
      <meta name="viewport" content="width=device-width, initial-scale=1" />
      <title>Play Together</title>
      <style>
        * { box-sizing: border-box }
        body { max-width: 34rem; min-height: 100vh; margin: 0 auto; padding: 14px 18px 28px; background: #fff3dc; color: #3c2f4d; font: 600 17px/1.4 system-ui, sans-serif; text-align: center }
        header { display: flex; justify-content: space-between }
        a { display: inline-block; padding: 12px 4px; color: #5b3f86; text-decoration: none }
        h1 { min-height: 2.5em; margin: 8px 0 14px; text-wrap: balance; font-size: 25px; line-height: 1.25 }
        button { border: 0; font: inherit; color: inherit; cursor: pointer; transition: transform .12s }
        button:active { transform: scale(.93) }
        .tiffin { display: flex; gap: 10px; padding: 14px; border-radius: 30px; background: #c5d0d8; box-shadow: inset 0 -8px #9fb0bc, 0 8px 0 #e9d2a8 }
        .dish { flex: 1; aspect-ratio: 1; border-radius: 50%; background: #e9eff2; padding: 8% }
        .dish svg { display: block; animation: land .3s }
        .foods { display: grid; grid-template-columns: repeat(3, 1fr); gap: 12px; margin: 30px 0 22px }
        .foods button { padding: 10px; border-radius: 24px; background: #fffdf8 }
        .foods button:disabled { opacity: .25 }
        .photo, .again { min-height: 56px; padding: 12px 30px; border-radius: 28px; background: #6650c8; color: #fff; font-size: 19px }
        .again, .selfie { display: none }
        .taken .foods, .taken .photo { display: none }
        .taken .again { display: inline-block }
        .taken .selfie { display: flex; margin: 30px auto; width: 86%; padding: 18px 18px 44px; background: #fff; transform: rotate(-2deg); box-shadow: 0 8px 0 #e9d2a8; animation: land .4s }
        .selfie svg { flex: 1; margin: 0 -6%; background: linear-gradient(#cfeaf2 70%, #b7d9a3 0) }
        footer img { width: 1px; height: 1px }
        @keyframes land { from { transform: translateY(-30px) scale(.7); opacity: 0 } }
        /* A phone held sideways: the tiffin and what goes into it lie side by side. */
        @media (orientation: landscape) and (max-height: 500px) {
          body { display: grid; grid-template-columns: 1fr 1fr; gap: 0 26px; align-content: start; max-width: 52rem; padding-bottom: 12px }
          header, h1 { grid-column: 1 / 3 }
          h1 { min-height: 0; margin: 0 0 12px }
          .tiffin { align-self: start }
          .foods, .taken .selfie { grid-area: 3 / 2 / 5; align-self: start; justify-self: center; width: 100%; margin: 0 }
          .foods button { padding: 4px 10px }
          .foods svg { display: block; width: 100%; height: 84px }
          .taken .selfie { width: 62%; padding: 10px 10px 26px }
          .photo, .again { grid-area: 4 / 1; place-self: center; margin-top: 20px }
          footer { position: absolute }
        }
        @media (prefers-reduced-motion: reduce) { * { animation: none !important } }
      </style>
    </head>
    <body>
      <header><a href="/app/">← Home</a><a href="https://families.tembari.example/lunches">Lunch ideas</a></header>
      <h1>One picks, one packs. What shall we eat?</h1>
      <div class="tiffin"><div class="dish"></div><div class="dish"></div><div class="dish"></div></div>
      <div class="foods">${foods.map((food) => html`<button aria-label="${food}">${raw(nurseryArtSvg(food))}</button>`)}</div>
      <div class="selfie">${raw(nurseryArtSvg('mother'))}${raw(nurseryArtSvg('friend'))}</div>
      <button class="photo" hidden>Take our picture</button><button class="again">Make another lunch</button>
      <!-- A page of the real service loses a picture now and then, and stays. -->
      <footer><img src="/play-together/napkin.png" alt="" /></footer>
      <script>${raw(play)}</script>
    </body>
  </html>`;
