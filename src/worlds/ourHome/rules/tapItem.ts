/*
 * Answers a tap on an item. The entry for its kind in taps acts first, then the item is taken in
 * hand or let go, and last its kind is passed to home.say. A kind without an entry skips the first
 * step and is still selected.
 */
import { putAt, type Home, type Item } from '../home';
import type { Kind } from '../kinds';
import { wake } from './bedtime';
import { returnFlowers } from './gardening';
import { dogNear, fetch, react } from './pets';
import { changeChannel, spin, stackBlocks } from './playing';

export function turnJar(home: Home, jar: Item) {
  jar.open = !jar.open;
  home.sound('glass', 0.43);
}

/**
 * What an entry returns is ignored, which is why changeChannel can stand here although it returns
 * true.
 */
const taps: Partial<Record<Kind, (home: Home, item: Item) => void>> = {
  jar: turnJar,
  book(home, book) {
    book.open = !book.open;
    home.puff(book.x, book.y - 30, 'leaves');
  },
  torch(home, torch) {
    torch.lit = !torch.lit;
    home.sound('switch', 0.46);
  },
  album(home, album) {
    // Pages go round from 0 to 3. An album without a page counts as 0, so its first tap shows page
    // 1.
    album.page = ((album.page ?? 0) + 1) % 4;
    home.sound('paper', 0.54);
  },
  dog(home, dog) {
    // Set down again without naming a station, at the place where it lay.
    if (dog.pose === 'rest') putAt(home, dog, dog.x, dog.y);
    react(home, dog);
  },
  mouse: react,
  remote: changeChannel,
  candle(home, candle) {
    candle.lit = !candle.lit;
    home.sound(candle.lit ? 'switch' : 'blow', 0.47);
  },
  handdrum(home, drum) {
    home.sound('drum', 0.7);
    home.puff(drum.x, drum.y - 40, 'notes');
  },
  ball(home, ball) {
    // Only a dog in the ball's room runs; otherwise the ball just bounces.
    const dog = dogNear(home, ball);
    home.sound('ballbounce', 0.62);
    if (dog) fetch(home, dog, ball);
  },
  plate: (home) => home.sound('dishes', 0.33),
  blocks: (home, blocks) => stackBlocks(home, blocks, 0.5),
  pinwheel: spin,
  detergent: (home) => home.sound('grain', 0.43),
  bouquet: returnFlowers,
  duck(home, duck) {
    home.puff(duck.x, duck.y - 20);
    home.sound('shower', 0.38);
  },
  person: (home, person) => person.pose === 'sleep' && wake(home, person),
};

/** These are played where they are; everything else is taken in hand by a tap. */
const staysPut: readonly Kind[] = ['remote', 'candle', 'handdrum'];

export function tapItem(home: Home, item: Item) {
  taps[item.kind]?.(home, item);
  // A second tap lets the item go. A kind that stays put clears the selection whatever it was:
  // with a cup in hand, tapping the candle turns the candle and also lets go of the cup.
  home.selected = home.selected === item || staysPut.includes(item.kind) ? undefined : item;
  home.say(item.kind);
}

