/** Twelve grapes for two friends, carried by real fingers. */
import { weeklyActivity } from '../src/content/weekly/lookups';
import { expect, signIn, test } from './app';
import { fingersOn, middleOf } from './fingers';

const id = 'w1-class-2-numbers';
/**
 * The right answer is read from the content itself, so the test follows when the question changes.
 */
const { activity } = weeklyActivity(id)!;

test('a child shares out the grapes beside a resting thumb, and mends what was not fair', async ({ page, service }) => {
  await signIn(page, 'Kabir (6 years, Class 1)');
  // Kabir signs in as Class 1, so his class is changed before the activity of class 2 is opened.
  await service.set({ classes: { Kabir: 'class-2' } });
  await page.goto(`/activity/${id}`);
  const press = (name: string) => page.getByRole('button', { name, exact: true }).click();
  await press('Let’s explore');
  await press('I’m ready to learn');
  await press('Next little model →');
  await press('Next little model →');
  await press('Let me try →');
  await page.getByTestId(`activity-choice-${activity.questions[0].answer}`).click();
  await press('Check my answer');
  await press('Next little challenge →');

  const fingers = await fingersOn(page);
  const carry = async (grape: number, basket: number) => {
    const from = await middleOf(page.getByRole('button', { name: `grape ${grape}`, exact: true }));
    const to = await middleOf(page.getByLabel(`Basket ${basket}`, { exact: true }));
    // The finger first goes 14 pixels straight down and then to the basket, so the grape is seen
    // to be dragged and not just tapped.
    await fingers.draw(2, [from, { x: from.x, y: from.y + 14 }, to]);
    // It has come to rest.
    await page.waitForTimeout(620);
  };
  const check = page.getByRole('button', { name: 'Check our baskets' });

  // This finger stays down to the end; finger 2 does the carrying and also presses the check
  // button.
  await fingers.rest(1, [{ x: 20, y: 690 }]);
  // Grapes 1 to 7 go to basket 1 and 8 to 12 to basket 2, which makes 7 and 5. The check must stay
  // disabled before each carry, so even with eleven placed. Moving grape 7 over later gives 6 and
  // 6.
  for (let grape = 1; grape <= 12; grape += 1) {
    await expect(check).toBeDisabled();
    await carry(grape, grape <= 7 ? 1 : 2);
  }
  await fingers.draw(2, [await middleOf(check)]);
  await expect(page.getByText('Everyone has a fair share!')).toBeHidden();
  await carry(7, 2);
  await fingers.draw(2, [await middleOf(check)]);
  await expect(page.getByText('Everyone has a fair share!')).toBeVisible();
});
