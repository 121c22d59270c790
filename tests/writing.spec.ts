/*
 * Draws with simulated fingers on the free drawing paper and on the letter pads, and checks what
 * remains by counting the SVG paths of a colour. A helper finds the paper and turns shares of its
 * width and height into points on the page, which the finger calls then press, move and lift.
 * Those calls begin with a finger's number, so one finger can stay down while another draws. The
 * paper is measured once per helper call, so the page must be open and settled first, and a test
 * that asks whether it moved has to measure again.
 */
import type { Page } from '@playwright/test';
import { expect, signIn, test } from './app';
import { fingersOn } from './fingers';

const button = (page: Page, name: string) => page.getByRole('button', { name, exact: true });

/** The paper on the screen, and places on it as shares of its width and height. */
async function paperOn(page: Page, name: string | RegExp = 'My drawing paper') {
  // Takes the free paper's label unless a letter's pad is named. A box exists once the paper is
  // visible, which is why its check comes first.
  const paper = page.getByLabel(name);
  await expect(paper).toBeVisible();
  const { x, y, width, height } = (await paper.boundingBox())!;
  const at = (across: number, down: number) => ({ x: x + width * across, y: y + height * down });
  return {
    at,
    // Twelve points at one height, from 0.1 to 0.87 of the width (0.1 + 11 × 0.07), so the stroke
    // stays clear of both edges.
    line: (down: number) => Array.from({ length: 12 }, (_, place) => at(0.1 + place * 0.07, down)),
    drawnIn: (color: string) => paper.locator(`path[stroke="${color}"]`),
  };
}
/**
 * Blue is what the paper draws with before a colour is chosen, and red is what "Berry red" gives.
 */
const [blue, red] = ['#166E7C', '#B94945'];

test('a picture grows under the finger, is taken back line by line, and hangs in a frame', async ({ page }) => {
  await signIn(page, 'Asha (3 years, Nursery)');
  await page.goto('/writing-practice?mode=free');
  const { at, line, drawnIn } = await paperOn(page);
  const { draw, rest, move, lift } = await fingersOn(page);
  await expect(button(page, 'Frame my picture')).toBeDisabled();

  // The finger stays down after this, so the next check proves that the path is there while it is
  // still being drawn.
  await rest(1, line(0.3));
  await expect(drawnIn(blue)).toHaveCount(1);
  // The finger leaves the paper half-way and goes on beside it.
  await move(1, [at(0.5, 1.3), at(0.2, 1.4)]);
  // Shares of 1.3 and 1.4 lie below the paper's lower edge. The stroke must end properly there
  // too, and the bee must still be in sight.
  await lift(1, at(0.2, 1.4));
  await expect(page.getByTestId('bee')).toBeVisible();
  await button(page, 'Berry red').tap();
  await expect(button(page, 'Berry red')).toHaveText('✓');
  // A single point without any movement has to leave a mark as well.
  await draw(1, [at(0.5, 0.5)]);
  await expect(drawnIn(red)).toHaveCount(1);

  // Undo takes the newest stroke, here the red one, and leaves the blue.
  await button(page, 'Undo last stroke').tap();
  await expect(drawnIn(red)).toHaveCount(0);
  await expect(drawnIn(blue)).toHaveCount(1);
  await button(page, 'Frame my picture').tap();
  // Once framed, the picture takes no more strokes. Red is still the chosen colour, so a stroke
  // that got through would show up in the red count.
  await draw(1, line(0.7));
  await expect(button(page, 'Undo last stroke')).toBeHidden();
  await expect(drawnIn(red)).toHaveCount(0);
  await button(page, 'Fly my bee').tap();
  await expect(page.getByTestId('bee')).toBeVisible();
  // Leads out of the frame, back to where the drawing can be cleared.
  await button(page, 'Back').tap();
  await button(page, 'Clear drawing').tap();
  await expect(drawnIn(blue)).toHaveCount(0);
  await expect(button(page, 'Frame my picture')).toBeDisabled();
});

test('a resting palm leaves no line, whether it lies there before the finger or comes after it', async ({ page }) => {
  await signIn(page, 'Asha (3 years, Nursery)');
  await page.goto('/writing-practice?mode=free');
  const { at, line, drawnIn } = await paperOn(page);
  const { draw, rest, move, lift } = await fingersOn(page);

  // Finger 1 plays the palm and moves by a hundredth of the paper. Finger 2 then draws two lines
  // while it rests, and the count of two shows that the palm added nothing.
  await rest(1, [at(0.8, 0.9), at(0.81, 0.91)]);
  for (const down of [0.2, 0.4]) await draw(2, line(down));
  await move(1, [at(0.7, 0.8)]);
  await lift(1, at(0.7, 0.8));
  await expect(drawnIn(blue)).toHaveCount(2);

  // The other order: half of a line, six of its twelve points, is drawn before the palm comes
  // down. The remaining six follow with the palm resting, and the whole must count as one more
  // path, making three.
  await rest(2, line(0.6).slice(0, 6));
  await rest(1, [at(0.8, 0.9), at(0.7, 0.8)]);
  await move(2, line(0.6).slice(6));
  await lift(2, line(0.6).at(-1)!);
  await lift(1, at(0.7, 0.8));
  await expect(drawnIn(blue)).toHaveCount(3);
});

test('eighteen trails follow one another, and the last leads to all of them', async ({ page }) => {
  await signIn(page, 'Asha (3 years, Nursery)');
  await page.goto('/writing-practice');
  await expect(page.getByRole('heading', { name: 'Rain lines' })).toBeVisible();
  // Little s is reached after two presses of "Next", so it is on the third page of the trails.
  await button(page, 'Choose a trail').click();
  await button(page, 'Next').click();
  await page.waitForTimeout(400);
  await button(page, 'Next').click();
  await button(page, 'Little s').click();
  const { line, drawnIn } = await paperOn(page, 'Writing pad s');
  await (await fingersOn(page)).draw(1, line(0.5));
  await expect(drawnIn(blue)).toHaveCount(1);
  await button(page, 'Next trail').click();
  await expect(page.getByRole('heading', { name: 'Little t' })).toBeVisible();
  // The next letter starts with an empty pad, although the stroke for s was in the same colour.
  await expect(drawnIn(blue)).toHaveCount(0);
  await page.waitForTimeout(400);
  await button(page, 'Choose a trail').last().click();
  // The list opens at its third page, the last, and not at its beginning.
  await expect(page.getByText('3 / 3')).toBeVisible();
});

test('where a letter’s pad scrolls, it stays in place under a drawing finger', async ({ page }) => {
  // A window of only 520 in height makes the page scroll, which the taller default might not.
  await page.setViewportSize({ width: 360, height: 520 });
  await signIn(page, 'Asha (3 years, Nursery)');
  await page.goto('/alphabet-practice?group=upper&mode=write');
  const { at, drawnIn } = await paperOn(page, 'Writing pad A');
  // The finger travels upwards from 0.7 of the height to 0.3 above the pad, a movement that would
  // scroll the page if the pad let it through.
  await (await fingersOn(page)).draw(1, [at(0.5, 0.7), at(0.5, 0.5), at(0.5, 0.3), at(0.5, 0.1), at(0.5, -0.3)]);
  await expect(drawnIn(blue)).toHaveCount(1);
  const after = await paperOn(page, 'Writing pad A');
  // Share (0, 0) is the pad's top left corner. Measured before and after the stroke, it must not
  // have shifted.
  expect(after.at(0, 0)).toEqual(at(0, 0));
});
