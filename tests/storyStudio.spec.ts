/*
 * Follows a family story through the app as a parent and a child meet it: written, saved,
 * published, made private again, read aloud, and in a second test deleted. Reloads in between show
 * what is kept. Saving and publishing each wait for a review of their own, and the steps have to
 * come in that order.
 */
import type { Page } from '@playwright/test';
import { aMomentLater, expect, signIn, test } from './app';

/**
 * Names have to match in full, since 'Family' would otherwise also find 'Make a family story'.
 */
const button = (page: Page, name: string | RegExp) => page.getByRole('button', { name, exact: true });

test('a parent has a story written, keeps it through a reload, shares it after a second look, and a child hears it', async ({ page, service }) => {
  await signIn(page, 'Kabir (6 years, Class 1)');
  await page.goto('/stories');
  await button(page, 'Family').click();
  await button(page, 'Make a family story').click();
  await button(page, 'Make a new story').click();
  await button(page, 'Add a character').click();
  await page.getByLabel('Name or nickname').fill('Kabir');
  await button(page, 'Bedtime').click();
  await page.getByLabel('Your story', { exact: true }).fill('Once');

  // The unfinished story is left for a moment before the reload, which then has to bring the
  // character back.
  await aMomentLater(page);
  await page.reload();
  await expect(page.getByLabel('Name or nickname')).toHaveValue('Kabir');
  await button(page, 'Help me write a draft').click();
  await button(page, 'Make new draft').click();
  const story = page.getByLabel('Your story', { exact: true });
  await expect(story).toHaveValue(/Kabir/);
  // The request is compared in part: the Bedtime button arrives as 'bedtime' and Kabir as a 'kid',
  // whatever else is sent.
  expect((await service.log('/api/stories/generate'))[0]!.body).toMatchObject({ cast: [{ name: 'Kabir', role: 'kid' }], theme: 'bedtime' });

  const title = 'Kabir and the Late Moon';
  await page.getByLabel('Story title').fill(title);
  const save = button(page, 'Save to my family library');
  await expect(save).toBeDisabled();
  await button(page, 'I reviewed this story for my child').click();
  await save.click();
  await expect(page.getByText(/^Saved privately\./)).toBeVisible();

  const publish = button(page, 'Publish the saved edition');
  const reviewed = button(page, 'I reviewed the saved story for public sharing');
  await expect(publish).toBeDisabled();
  // A review counts for the saved text only. Changing the title closes publishing, and once the
  // old title is back the review is given again before publishing.
  await reviewed.click();
  await page.getByLabel('Story title').fill('Changed');
  await expect(page.getByText(/^Save your changes first\./)).toBeVisible();
  await expect(publish).toBeDisabled();
  await page.getByLabel('Story title').fill(title);
  await reviewed.click();
  await publish.click();
  await expect(page.getByText('The saved edition is published.')).toBeVisible();

  await page.reload();
  await button(page, 'Make the public edition private').click();
  await expect(page.getByText('The public edition is now private.')).toBeVisible();

  await page.goto('/stories');
  await expect(button(page, 'Read The Boat That Was Homework')).toBeVisible();
  // The public shelf is known to be filled by the story checked just before, so the absence of
  // this one means something. It must still stand under Family.
  await expect(button(page, `Read ${title}`)).toHaveCount(0);
  await button(page, 'Family').click();
  await button(page, `Read ${title}`).click();
  await button(page, 'Listen to story').click();
  await expect(button(page, 'Pause story')).toBeVisible();
});

test('a story is deleted only when the parent says so twice, and leaves the shelf', async ({ page }) => {
  await signIn(page, 'Kabir (6 years, Class 1)');
  await page.goto('/story-studio');
  await button(page, 'Delete story').click();
  await button(page, 'Keep story').click();
  await expect(page.getByText('Kabir’s Wobbly Tooth')).toBeVisible();
  await button(page, 'Delete story').click();
  // The page and the dialog both have a button of this name, so it is sought inside the dialog.
  await page.getByRole('dialog').getByRole('button', { name: 'Delete story' }).click();
  await expect(page.getByText('Your first family story can begin here.')).toBeVisible();
});
