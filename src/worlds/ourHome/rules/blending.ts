/*
 * Turns a food into a smoothie. An accepted food goes into the blender and starts the run at once;
 * blendRun then keeps out further food and further starts until the timer ends.
 */
import { contentsOf, putAt, type Home, type Item } from '../home';
import { isOf, type Kind } from '../kinds';
import { originOf } from '../rooms';
import { sparkle } from './effects';
import { putAtSpot } from './spots';

const refused: readonly Kind[] = ['fish', 'roast', 'egg', 'milk', 'smoothie'];

export function blend(home: Home) {
  if (home.state.blendRun) return;
  if (!contentsOf(home, 'blender').length) return home.jolt('blender');
  home.state.blendRun = true;
  home.clock.later('blend', 5600, () => {
    home.state.blendRun = false;
    // Looked up anew, because the fruit may have been taken out during the 5600 milliseconds; then
    // the run ends without a smoothie.
    const fruit = contentsOf(home, 'blender')[0];
    if (!fruit) return;
    Object.assign(fruit, { kind: 'smoothie', prep: 'whole' });
    const { x, y } = originOf(1);
    putAt(home, fruit, x + 760, y + 258);
    sparkle(home, fruit);
  });
}

export function offerToBlender(home: Home, item: Item) {
  const isFull = home.state.blendRun || contentsOf(home, 'blender').length > 0;
  if (isFull || !isOf('food', item) || refused.includes(item.kind) || item.prep === 'burnt') return false;
  putAtSpot(home, item, 'blender');
  home.sound('glass', 0.4);
  blend(home);
  return true;
}
