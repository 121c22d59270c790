/*
 * Plays the parcel scene with several fingers at once and follows its effects to the service and
 * the parent's page. Each parcel is loaded in another way: carried, chosen and then placed, and
 * carried while a second finger interferes. One finger rests on the screen throughout and must not
 * disturb the others.
 */
import { expect, signIn, test } from './app';
import { fingersOn, middleOf } from './fingers';

test('three parcels are loaded by small hands and counted aloud, and the parent hears of it', async ({ page, service }) => {
  await signIn(page, 'Asha (3 years, Nursery)');
  await page.goto('/learn?world=maths&scene=parcels');
  const parcel = (number: number) => page.getByRole('button', { name: `Parcel ${number}` });
  const centreOf = (name: string) => middleOf(page.getByRole('button', { name }));
  await expect(parcel(1)).toBeVisible();
  const deck = await centreOf('Boat deck');
  // The places are measured before anything moves and used to the end, so a parcel must keep its
  // place when others are loaded.
  const [first, second, third] = await Promise.all([1, 2, 3].map((number) => centreOf(`Parcel ${number}`)));
  const { draw, rest, move, lift } = await fingersOn(page);
  await rest(0, [{ x: 20, y: 300 }, { x: 22, y: 306 }]);

  // Let go half-way, it goes back.
  await draw(1, [first!, { x: first!.x, y: first!.y - 40 }, { x: first!.x, y: first!.y - 75 }]);
  await expect(page.getByRole('button', { name: /^Parcel/ })).toHaveCount(3);
  await draw(1, [first!, { x: first!.x, y: first!.y - 90 }, deck]);
  await expect(parcel(1)).toHaveCount(0);

  // A tap that slips chooses; the deck takes what is chosen, once.
  await draw(1, [second!, { x: second!.x + 9, y: second!.y + 6 }, { x: second!.x + 15, y: second!.y }]);
  await expect(parcel(2)).toHaveAttribute('aria-selected', 'true');
  // The first tap loads the chosen parcel. The second finds nothing chosen and must not load the
  // third.
  for (const slip of [5, 0]) await draw(1, [deck, { x: deck.x + slip, y: deck.y }]);
  await expect(parcel(2)).toHaveCount(0);

  // A second finger on a carried parcel changes nothing.
  await rest(1, [third!, { x: third!.x, y: third!.y - 40 }]);
  await draw(2, [{ x: third!.x + 10, y: third!.y }]);
  await expect(parcel(3)).toBeVisible();
  await move(1, [deck]);
  await lift(1, deck);
  await expect(page.getByText('Three!')).toBeVisible();

  // Calls without a text add nothing to the list. Comparing the whole list means that each number
  // is spoken once and in order.
  const spoken = async () => (await service.log('/api')).flatMap(({ body }) => (body as { text?: string } | null)?.text ?? []);
  await expect.poll(async () => (await spoken()).filter((text) => /^(One|Two|Three)\.$/.test(text))).toEqual(['One.', 'Two.', 'Three.']);

  await page.goto('/parent?section=progress');
  await expect(page.getByTestId('parent-counting-three')).toContainText('Loaded 3 of 3 parcels. No in-app hint used.');
});
