/*
 * Follows names from the form where a grown-up types them to the places where a child meets them.
 * The first test adds two people as administrator, opens a card, plays the finding game and then
 * has Savitri greeted in a nursery story. For that story the progress request gets a fixed answer
 * in place of the real one. The second test signs in as a child and walks through a clapping game
 * without adding anybody.
 */
import { NURSERY_EDITION } from '../src/content/nursery/plan';
import { expect, signIn, test } from './app';

/** What the service tells a family that may look at every week. */
const everyWeekOpen = {
  version: 'nursery_progress.v1',
  owner_id: '00000000-0000-4000-8000-000000000003',
  child_id: '00000000-0000-4000-9000-000000000003',
  edition: NURSERY_EDITION,
  preview: true,
  published_weeks: 6,
  activity_age: 4,
  records: [],
};

test('a grown-up adds the family, and the child learns, finds and greets everyone by name', async ({ page, service }) => {
  await signIn(page, 'Administrator');
  await page.goto('/family-names');
  await page.getByRole('tab', { name: 'Our people' }).click();
  await page.getByRole('button', { name: 'Grown-up: add names' }).click();
  const add = page.getByRole('button', { name: 'Add name card' });
  await page.getByRole('button', { name: 'Grandma' }).click();
  await page.getByLabel('What do you call them?').fill('Nani');
  // Spaces alone are no name: the button stays disabled although the field above is filled.
  await page.getByLabel('Their name').fill('   ');
  await expect(add).toBeDisabled();
  await page.getByLabel('Their name').fill('Savitri');
  await add.click();
  await expect(page.getByRole('button', { name: 'Remove Savitri' })).toBeVisible();
  // The field for what the child calls him is left alone this time, and he is found as 'Dad'
  // further down.
  await page.getByRole('button', { name: 'Dad', exact: true }).click();
  await page.getByLabel('Their name').fill('Ravi');
  await add.click();
  await expect(page.getByRole('button', { name: 'Remove Ravi' })).toBeVisible();
  await page.getByRole('button', { name: 'Done' }).click();

  await page.getByRole('button', { name: 'Nani · Savitri' }).click();
  await expect(page.getByRole('heading', { name: 'Savitri' })).toBeVisible();
  // The page can hold more than one Back button, and a click on several matches would fail. The
  // last one in the document is taken.
  await page.getByRole('button', { name: 'Back' }).last().click();

  await page.getByRole('button', { name: 'Find' }).click();
  await expect(page.getByRole('heading', { name: 'Find Savitri' })).toBeVisible();
  // A wrong person does not move the game on. The heading still asks for Savitri until Nani is
  // pressed.
  await page.getByRole('button', { name: 'Dad', exact: true }).click();
  await expect(page.getByRole('heading', { name: 'Try again Savitri' })).toBeVisible();
  await page.getByRole('button', { name: 'Nani', exact: true }).click();
  await expect(page.getByRole('heading', { name: 'Found! Savitri' })).toBeVisible();
  // Savitri's card is opened once more on the way, yet the game must go on to Ravi when it is
  // entered again, and not repeat her.
  await page.getByRole('button', { name: 'Names', exact: true }).click();
  await page.getByRole('button', { name: 'Nani · Savitri' }).click();
  await page.getByRole('button', { name: 'Back' }).last().click();
  await page.getByRole('button', { name: 'Find' }).click();
  await expect(page.getByRole('heading', { name: 'Find Ravi' })).toBeVisible();
  await page.getByRole('button', { name: 'Dad', exact: true }).click();
  // With two people the round starts again after Ravi, so Savitri is next.
  await page.getByRole('button', { name: 'Next' }).click();
  await expect(page.getByRole('heading', { name: 'Find Savitri' })).toBeVisible();

  // The answer has to be in place before the story is opened. It is in preview with six weeks
  // published, and its records are empty.
  await service.fault({ path: '/rest/v1/rpc/tembari_nursery_progress', body: everyWeekOpen });
  await page.goto('/nursery/nx-3-rupo-family-picnic');
  // The story runs in a frame of its own, so the name typed on the family page must have been
  // handed into it.
  const room = page.frameLocator('iframe[srcdoc*="tembariNurseryActive"]');
  await room.getByRole('button', { name: 'Savitri' }).click();
  await expect(room.getByText('Say “Hello, Savitri!”')).toBeVisible();
});

test('a child and a grown-up play a game step by step', async ({ page }) => {
  await signIn(page, 'Asha (3 years, Nursery)');
  await page.goto('/family-names');
  await page.getByRole('button', { name: 'Clap my name' }).click();
  await page.getByRole('button', { name: 'Next' }).click();
  await page.getByRole('button', { name: 'We tried it' }).click();
  await expect(page.getByText('Tell each other what you enjoyed.')).toBeVisible();
  // Leaving a finished game leads back to the list of games.
  await page.getByRole('button', { name: 'Games', exact: true }).click();
  await expect(page.getByRole('button', { name: 'A picture for you' })).toBeVisible();
});
