/** A child on the street where toys' letters come out dancing, with real fingers. */
import deruvozoReraPage from '../generated/pages/deruvozoRera';
import { expect, signIn, test } from './app';
import { fingersOn, middleOf } from './fingers';

test('a toy is chosen beside a resting thumb, dances, waits for whoever plays with it, and makes room for the next', async ({ page }) => {
  // The clock is replaced before the page is set, so that the page's own timers run on it from the
  // start.
  await page.clock.install();
  await page.setContent(deruvozoReraPage);
  const fingers = await fingersOn(page);
  const button = (name: string) => page.getByRole('button', { name, exact: true });
  const status = page.getByRole('status');
  // From here on only the test moves the time, however busy the machine is.
  await page.clock.pauseAt(Date.now() + 60_000);
  await page.clock.runFor(500);

  // This finger stays down on "bag" while another one plays. It must neither choose the bag nor
  // keep the dog from being chosen.
  await fingers.rest(0, [await middleOf(button('bag'))]);
  const dog = await middleOf(button('dog'));
  // A slide of 9 pixels across and 4 down still counts as a tap.
  await fingers.draw(1, [dog, { x: dog.x + 9, y: dog.y + 4 }]);
  // Brisk taps go on and find another place under them, where they mean nothing.
  await fingers.tapBriskly(1, dog, 5);
  // The thumb lifts over the button that has appeared since, which must not count as playing with
  // the dog.
  await fingers.lift(0, await middleOf(button('Play with dog')));
  await page.clock.runFor(2300);
  await expect(status).toHaveText('o');
  // At "o" the last letter hasn't come yet, so it can't be asked for.
  await expect(button('Hear letter G')).toBeDisabled();

  const toy = await middleOf(button('Play with dog'));
  // Two fingers' widths aren't needed: one finger moves 30 pixels on the toy and stays down. Six
  // seconds then pass without the word going on.
  await fingers.rest(2, [toy, { x: toy.x + 30, y: toy.y }]);
  await page.clock.runFor(6000);
  await expect(status).toHaveText('o');
  await fingers.lift(2, toy);
  // The host tells the page that the app is away. Another six seconds must change nothing, and the
  // dance goes on from "o" after the return.
  await page.evaluate(() => window.TembariHostLifecycle!(false));
  await page.clock.runFor(6000);
  await page.evaluate(() => window.TembariHostLifecycle!(true));
  await expect(status).toHaveText('o');

  // A letter is touched where it flies.
  await page.clock.runFor(2600);
  // The letter is measured in flight, since its place depends on how far it has come. Touching it
  // must make its resting place answer.
  const flying = (await page.locator('.incoming .glyph').boundingBox())!;
  await fingers.draw(3, [{ x: flying.x + flying.width / 2, y: flying.y + 12 }]);
  await expect(button('Hear letter G')).toHaveClass(/echoing/);

  // The last letter has landed and the whole word is shown. A touch on a single letter then gives
  // that letter again.
  await page.clock.runFor(3500);
  await expect(status).toHaveText('dog');
  await fingers.draw(3, [await middleOf(button('Hear letter D'))]);
  await expect(status).toHaveText('d');
  // Left alone for five seconds, the street returns to choosing. The dog that was played with is
  // gone, and the kettle is there to be chosen.
  await page.clock.runFor(5000);
  await expect(status).toHaveText('Choose an object');
  await expect(button('dog')).toHaveCount(0);
  await expect(button('kettle')).toBeVisible();
});

test('the street sounds before it is touched', async ({ page }) => {
  // An init script runs in every frame before the page's own scripts, so the street's frame gets
  // the changed start method too. It marks that frame's document and then plays the sound as
  // usual.
  await page.addInitScript(() => {
    const { start } = AudioBufferSourceNode.prototype;
    AudioBufferSourceNode.prototype.start = function (...when) {
      document.documentElement.dataset.heard = 'yes';
      start.apply(this, when);
    };
  });
  await signIn(page, 'Asha (3 years, Nursery)');
  await page.goto('/deruvozo-rera');
  const street = page.frameLocator('iframe[srcdoc*="Deruvozo Rera"]');
  await expect(street.getByRole('button', { name: 'milk' })).toBeVisible();
  // Nothing in the street has been touched up to here, so the mark can only come from a sound that
  // started by itself.
  await expect(street.locator('html')).toHaveAttribute('data-heard', 'yes');
});
