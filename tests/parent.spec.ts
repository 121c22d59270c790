/*
 * Walks through the parent's side of the app in a browser, against a service that tests can make
 * fail, alter or question. Most tests sign in as the same family and then open a section of the
 * parent page by its address. Faults are set just before the step that should meet them and mostly
 * last for one request, so the next press of the same or a retry button shows the recovery.
 * Reloads and fresh addresses prove that a choice was stored and not merely shown.
 */
import { exampleParents } from '../service/families';
import { signInParent } from '../service/testSignIn';
import { expect, fillFamily, passOpenings, signIn, test } from './app';

const asha = 'Asha (3 years, Nursery)';

test('a parent corrects the child’s profile, and the new age holds everywhere', async ({ page, service }) => {
  await signIn(page, asha);
  await page.getByRole('button', { name: 'Open profile menu' }).click();
  await page.getByRole('button', { name: 'Family dashboard' }).click();
  await expect(page.getByRole('heading', { name: 'Parent settings' })).toBeVisible();
  await page.getByRole('button', { name: 'Child’s profile' }).click();

  const nickname = page.getByLabel('Child’s nickname');
  const save = page.getByRole('button', { name: 'Save child’s details' });
  await nickname.fill('Asha Kumari Devi');
  await save.click();
  await expect(page.getByRole('alert')).toHaveText('Choose a short child nickname and a valid class.');
  // A refused name stays in the field, so the parent can shorten it instead of typing it anew.
  await expect(nickname).toHaveValue('Asha Kumari Devi');
  // The spaces around the name are there to be trimmed: the field must hold the bare name once it
  // is saved.
  await nickname.fill(' Ashu ');
  const four = page.getByRole('radio', { name: '4 years' });
  await four.click();
  // One request to the account fails, which spoils the saving of the age. The chosen age must stay
  // ticked, so that the second press can save it without another choice.
  await service.fault({ path: '/auth/v1/user', status: 500, times: 1 });
  await save.click();
  await expect(page.getByRole('alert')).toContainText('your age could not be saved');
  await expect(four).toBeChecked();
  await save.click();
  await expect(page.getByText('Your child’s details are saved.')).toBeVisible();
  await expect(nickname).toHaveValue('Ashu');

  // After a reload nothing typed is left in the page, so the age seen from here on comes from what
  // was saved.
  await page.reload();
  await expect(page.getByRole('radio', { name: '4 years' })).toBeChecked();
  await page.getByRole('button', { name: 'Open Nursery activities' }).click();
  await expect(page.getByRole('img', { name: 'Age 4' })).toBeVisible();
});

test('voice consent is a parent’s tick at a time, and ends when its terms change', async ({ page, service }) => {
  await signIn(page, asha);
  await page.goto('/parent?section=voice');
  const card = page.getByRole('button', { name: 'Companion voice & chat', exact: true });
  const enable = page.getByRole('button', { name: 'Enable companion voice & chat' });
  const tick = page.getByRole('checkbox');
  await expect(card).toContainText('Off');
  await card.click();
  // Without the tick there is no consent to give, so the button must not work yet.
  await expect(enable).toBeDisabled();
  await tick.click();
  await enable.click();
  await expect(page.getByText('Companion voice & chat is enabled for this child.')).toBeVisible();
  await expect(card).toContainText('On');
  // The two voice consents are separate: granting one must leave the other off.
  await expect(page.getByRole('button', { name: 'Reading practice voice', exact: true })).toContainText('Off');

  await page.reload();
  await expect(card).toContainText('On');
  await card.click();
  await page.getByRole('button', { name: 'Turn off companion voice & chat' }).click();
  await expect(page.getByText('Asha · Off')).toBeVisible();
  // A tick serves one grant only. After turning the voice off, the parent has to tick again before
  // enabling it.
  await expect(tick).not.toBeChecked();
  await tick.click();
  await enable.click();
  await expect(card).toContainText('On');

  // The grant above was given for the earlier terms. With a new version at the service it no
  // longer counts, though nobody turned it off, and a new tick is needed.
  await service.set({ voiceDisclosureVersion: 'a-later-version' });
  // Leaving the section and coming back makes the card show the new state without a reload of the
  // page.
  await page.getByRole('button', { name: 'Back to Parent Settings' }).click();
  await page.getByRole('button', { name: 'Voice & language' }).click();
  await expect(card).toContainText('Off');
  await card.click();
  await tick.click();
  await enable.click();
  await expect(card).toContainText('On');
});

test('a voice choice that could not be confirmed is unknown until it is read again', async ({ page, service }) => {
  await signIn(page, asha);
  await page.goto('/parent?section=voice');
  const card = page.getByRole('button', { name: 'Reading practice voice', exact: true });
  await card.click();
  await page.getByRole('checkbox').click();
  // The service keeps the grant, but its answer gets lost.
  await page.route('**/rpc/tembari_set_voice_consent', async (route) => {
    // The request does reach the service here, so the consent is stored; only then is the reply
    // dropped. Aborting without this fetch would test a grant that never happened.
    await route.fetch();
    await route.abort();
  });
  await page.getByRole('button', { name: 'Enable reading practice voice' }).click();
  await expect(page.getByText('Voice choice could not be confirmed.', { exact: true })).toBeVisible();
  // Neither word may stand on the card: the page cannot know whether the grant arrived, and either
  // answer would be a guess.
  await expect(card).not.toContainText(/On|Off/);
  await page.getByRole('button', { name: 'Retry voice settings' }).click();
  await expect(page.getByText('Asha · On')).toBeVisible();
  // One call in the log shows that the retry read the state and did not send the grant a second
  // time. The route above is still in place and would have cut off a second grant as well.
  expect(await service.log('/rest/v1/rpc/tembari_set_voice_consent')).toHaveLength(1);
  await expect(page.getByRole('alert')).toBeHidden();
});

test('the companion speaks the language that the parent chose', async ({ page }) => {
  await signIn(page, asha);
  await page.goto('/parent?section=voice');
  await page.getByRole('radio', { name: 'Hinglish' }).click();
  await expect(page.getByText('Profile language saved.')).toBeVisible();
  // Opening a new address loads the app afresh, so the headings below follow the saved language.
  await page.goto('/parent?section=progress');
  await expect(page.getByRole('heading', { name: 'Learning ki progress' })).toBeVisible();
  await page.goto('/this-week');
  await page.getByRole('button', { name: 'Laal aur peela' }).click();
  await expect(page.getByRole('heading', { name: 'Laal aur peela' })).toBeVisible();
});

test('an invite reaches another family, which then waits to be counted', async ({ page, browser, baseURL }) => {
  // Reading the clipboard back needs a permission of its own in the browser, beside the one for
  // writing.
  await page.context().grantPermissions(['clipboard-read', 'clipboard-write']);
  await signIn(page, asha);
  await page.goto('/parent?section=account');
  await page.getByRole('button', { name: 'Invite a family' }).click();
  await expect(page.getByText('Qualified 0 · Pending 0')).toBeVisible();
  await page.getByRole('button', { name: 'Share invite' }).click();
  await expect(page.getByText('Invite copied. Paste it in a message.')).toBeVisible();
  const message = await page.evaluate(() => navigator.clipboard.readText());
  // The match also fixes the wording of the message. Only the part after the app's scheme is kept,
  // from "auth?" to the twelve characters of the code, so that the browser can open it as a path.
  const [, link] = /^Join our family on Tembari! Use code \w{12}\ntembari:\/\/(auth\?mode=signup&ref=\w{12})$/.exec(message)!;

  // A context of its own shares no storage with the first page, so the other family does not
  // arrive signed in as Asha.
  const other = await (await browser.newContext({ baseURL, viewport: { width: 360, height: 800 } })).newPage();
  await passOpenings(other);
  await other.goto(`/${link}`);
  await expect(other.getByText('✓ Invite applied')).toBeVisible();
  await other.getByRole('button', { name: 'Continue with Google' }).click();
  await other.getByRole('button', { name: 'New family' }).click();
  await fillFamily(other);
  await other.getByRole('button', { name: 'Save and continue' }).click();
  await expect(other.getByRole('heading', { name: 'Welcome to Tembari' })).toBeVisible();
  await other.context().close();

  await page.reload();
  // Joining alone moves the invite to pending; the qualified count must stay at 0.
  await expect(page.getByText('Qualified 0 · Pending 1')).toBeVisible();
});

test('closing the share sheet without sending is no failure', async ({ page }) => {
  await page.addInitScript(() => {
    // Browsers reject with AbortError when someone closes the share sheet. The property is set on
    // navigator itself, and before the app's scripts run, so that they find this one.
    Object.defineProperty(navigator, 'share', { value: () => Promise.reject(new DOMException('Closed', 'AbortError')) });
  });
  await signIn(page, asha);
  await page.goto('/parent?section=invites');
  await page.getByRole('button', { name: 'Share invite' }).click();
  await expect(page.getByRole('button', { name: 'Share invite' })).toBeVisible();
  await expect(page.getByRole('button', { name: 'Retry invites' })).toBeHidden();
});

test('the progress page shows the week’s report and only this child’s record', async ({ page, service }) => {
  await signIn(page, asha);
  const record = { version: 'weekly_history.v1', class_level: 'nursery', completed_count: 77 };
  // The first is Asha's own id, used in the address; the second is put into the answer, which
  // makes it another child's record.
  const [ours, other] = ['00000000-0000-4000-9000-000000000001', '00000000-0000-4000-9000-000000000002'];
  await service.fault({ path: `/api/learning/weekly/children/${ours}/history`, body: { ...record, child_id: other }, times: 1 });
  await page.goto('/parent?section=progress');
  await page.getByRole('button', { name: /^Week 1, Notice and name/ }).click();
  await expect(page.getByText('0 of 5 weekly activities finished')).toBeVisible();
  await page.getByRole('button', { name: 'Earlier class records' }).click();
  await expect(page.getByRole('alert')).toContainText('Saved weekly records could not be verified.');
  // The count of 77 belongs to the foreign record, so seeing it anywhere would mean that the
  // record was shown despite the mismatch.
  await expect(page.getByText('77')).toBeHidden();
  // The false answer was good for one request, so this one gets the service's own.
  await page.getByRole('button', { name: 'Retry records' }).click();
  await expect(page.getByText('weekly activities completed in Nursery.')).toBeVisible();
});

test('the Parent Zone shows other families’ ideas, and lets only ordinary links out', async ({ page, service }) => {
  const opened: string[] = [];
  // The function runs in the test, not in the page, and so gathers addresses in the list above.
  await page.exposeFunction('leave', (address: string) => opened.push(address));
  await page.addInitScript(() => {
    // Noting the address and returning null keeps a real tab from opening.
    window.open = (address) => {
      (window as unknown as { leave(address: string): void }).leave(String(address));
      return null;
    };
  });
  // The mail app needs no tab.
  const browser = await page.context().newCDPSession(page);
  // A mail link does not come through window.open, so it is caught as a navigation that the frame
  // asks for. Other navigations are ignored.
  browser.on('Page.frameRequestedNavigation', ({ url }) => url.startsWith('mailto:') && opened.push(url));
  // The browser sends these events only once the page domain is enabled.
  await browser.send('Page.enable');
  await signIn(page, asha);
  await service.fault({ path: '/api/parent-community/app', status: 503, times: 1 });
  await page.getByRole('button', { name: 'Parent Zone' }).click();
  await expect(page.getByText('Parent Zone couldn’t load.')).toBeVisible();
  await page.getByRole('button', { name: 'Try again' }).click();

  const ideas = page.frameLocator('iframe[title="Parent Zone"]');
  await expect(ideas.getByRole('heading', { name: 'Ideas from other families' })).toBeVisible();
  // A call takes the browser away from the page for a moment, and a tap meanwhile is lost.
  for (const link of await ideas.locator('a:not([href^="tel:"])').all()) await link.click();
  // The whole list is compared, in the order of the taps: a further address that got out would
  // fail here just as a missing one would.
  await expect.poll(() => opened).toEqual(['https://families.tembari.example/ideas', 'mailto:ideas@tembari.example']);
  // The ideas still stand in the frame, so no link replaced them.
  await expect(ideas.getByRole('heading', { name: 'Ideas from other families' })).toBeVisible();
  await page.getByRole('button', { name: 'Close Parent Zone' }).click();
  await expect(page.getByRole('dialog')).toBeHidden();
});

test('a parent signs out from the overview', async ({ page }) => {
  await signIn(page, asha);
  await page.goto('/parent?section=reviews');
  await page.getByRole('button', { name: 'Log out' }).click();
  await page.getByRole('button', { name: 'Parent Zone' }).click();
  await expect(page.getByRole('button', { name: 'Continue with Google' })).toBeVisible();
});

test('an administrator alone reviews class changes, and is told once what an approval erases', async ({ page, service }) => {
  // The parent acts straight at the service with a token, while the browser is left to the
  // administrator.
  const { access_token: token } = await signInParent(service.address, exampleParents[asha]);
  // One function serves both uses: a request names the class, while a list leaves it null.
  const ask = (p_action: string, p_class_level: string | null = null) =>
    fetch(`${service.address}/rest/v1/rpc/tembari_class_change`, {
      method: 'POST',
      headers: { Authorization: `Bearer ${token}`, 'Content-Type': 'application/json' },
      body: JSON.stringify({ p_action, p_child_id: '00000000-0000-4000-9000-000000000001', p_request_id: null, p_class_level, p_confirm: true }),
    }).then((reply) => reply.json());
  // The request has to exist before the administrator opens the reviews, or there would be nothing
  // to approve.
  await ask('request', 'lkg');

  await signIn(page, 'Administrator');
  await page.goto('/parent?section=reviews');
  await expect(page.getByText('Nursery → LKG')).toBeVisible();
  await page.getByRole('button', { name: 'Review & approve' }).click();
  await expect(page.getByText(/will be permanently erased\. Unattributed history/)).toBeVisible();
  await service.fault({ path: '/rest/v1/rpc/tembari_class_change', status: 500, times: 1 });
  const approve = page.getByRole('button', { name: 'Approve & reset previous learning data' });
  await approve.click();
  // Picks the alert that holds the approve button, as another alert may be on the page. The
  // failure must be told inside this question, which stays open for a second press.
  const question = page.getByRole('alert').filter({ has: approve });
  await expect(question.getByText('Your request could not be checked. Please retry in a moment.')).toBeVisible();
  await approve.click();
  await expect(page.getByText('There are no class-change requests waiting for review.')).toBeVisible();
  await expect(approve).toBeHidden();
  // The parent's own list holds exactly one entry, already approved, so the failed press and its
  // repetition left no second request.
  expect(await ask('list')).toMatchObject([{ status: 'approved' }]);
});

test('a parent checks that the play pack is whole, and hears when a letter of it is not', async ({ page }) => {
  // Alters a script on its way to the page. The text must match first, because a replacement that
  // finds nothing would pass the file on unchanged and the test would prove nothing.
  const change = (files: RegExp, from: RegExp, to: string) =>
    page.route(files, async (route) => {
      const text = await (await route.fetch()).text();
      expect(text).toMatch(from);
      await route.fulfill({ body: text.replace(from, to), contentType: 'text/javascript' });
    });
  // The card waits behind a switch of the build.
  await change(/\/entry-\w+\.js/, /("expansionMenu",{enumerable:!0,get:function\(\){return) \w+/, '$1!0');
  // Signing in comes after the route, so that the app's script is already altered when it loads.
  await signIn(page, asha);
  await page.goto('/parent?section=profile');
  await expect(page.getByRole('heading', { name: 'Vuziri Rirodiruz offline' })).toBeVisible();
  await expect(page.getByText(/^Included pack: \d+ KB · Download: 0 B · Available storage is not reported$/)).toBeVisible();
  const check = page.getByRole('button', { name: 'Make available offline' });
  await check.click();
  await expect(page.getByText('Play assets verified and ready on this device.')).toBeVisible();

  // One letter changes its case and the length stays the same, so a check of sizes alone would not
  // notice.
  await change(/\/jungle-\w+\.js/, /Roza Vudid/, 'Roza vudid');
  await page.reload();
  // The earlier success does not outlive the reload; the pack has to be checked again.
  await expect(page.getByText('Not verified on this device.')).toBeVisible();
  await check.click();
  await expect(page.getByText('The included play pack could not be verified. Update Tembari before marking it ready.')).toBeVisible();
});
