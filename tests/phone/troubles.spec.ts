/** What phones, and only phones, do to the app. */
import type { Reply, Request } from './engine/outside';
import { expect, test } from './phone';

const kabir = 'Kabir (6 years, Class 1)';
const bridge = 'reader/bridge-friends?orientationFallback=true';

test('a page opens again after the system has ended it', async ({ signIn }) => {
  // haste presumably shortens waiting inside the phone, so the comments below rest on order and
  // not on clock time.
  const phone = await signIn(kabir, { haste: 5 });
  for (const address of ['alphabet-practice', 'learn?world=maths', 'our-home']) {
    phone.open(address);
    await phone.rest();
    const [page] = phone.pages();
    // A false didCrash is how Android tells that the system ended the page's process, for instance
    // to win back memory, rather than that the page crashed.
    phone.tell(page!, 'topRenderProcessGone', { didCrash: false });
    await phone.press('Try again');
    // A web view whose process is gone cannot be used again, so pressing the button must bring up
    // a page with another tag. Comparing tags keeps the dead page from passing for the new one.
    await phone.until(() => phone.pages().some(({ tag }) => tag !== page!.tag));
  }
  expect(phone.faults).toEqual([]);
});

test('on an iPhone, a sign-in goes on after a reply that broke off behind its headers', async ({ start }) => {
  // Lets the fault happen once. The first request for the configuration breaks off, and later ones
  // go through send, so the second press can succeed.
  let broken = false;
  const phone = await start({
    iPhone: true,
    haste: 10,
    network(request, reply, send) {
      if (broken || !request.url.endsWith('/web-config')) return send(request, reply);
      broken = true;
      reply.head(200, [['Content-Type', 'application/json']]);
      // The status 200 and the headers go out at once and the break follows 100 ms later. The app
      // has then seen a reply begin well, but gets no body and no end.
      setTimeout(() => reply.breakOff('The network connection was lost.'), 100);
      return () => undefined;
    },
  });
  phone.open('welcome');
  await phone.press('Continue with Google');
  // The message shows that the first attempt has failed, so the press after it starts a new
  // attempt instead of falling into the old one.
  await phone.until(/Please retry/);
  await phone.press('Continue with Google');
  await phone.until(() => phone.deeds.some(({ what }) => what === 'open'));
});

test('a story is heard twice, keeps the phone awake meanwhile, and is saved although its recording begins with an empty piece', async ({ signIn, start }) => {
  const late = (work: () => void) => void setTimeout(work, 300);
  // Headers pass at once, while bytes and the end are each put off by 300 ms. Timers of equal
  // length fire in the order they were set, so the end cannot overtake the bytes.
  const slow = (reply: Reply): Reply => ({ ...reply, data: (bytes) => late(() => reply.data(bytes)), end: () => late(reply.end) });
  const phone = await signIn(kabir, { network: (request, reply, send) => send(request, request.url.endsWith('.mp3') ? slow(reply) : reply) });
  phone.open(bridge);
  // A player that has ended stays silent until it is sent back.
  for (let time = 0; time < 2; time += 1) {
    await phone.until('Listen to story');
    // Emptied before the press, so that three deeds mean one whole hearing in this round. Without
    // it the second round would start with the three deeds of the first.
    phone.deeds.length = 0;
    await phone.press('Listen to story');
    await phone.until(() => phone.deeds.length === 3);
    expect(phone.deeds.map(({ what }) => what)).toEqual(['stay awake', 'play', 'may sleep']);
  }

  await phone.press('Story options');
  await phone.press('Save story');
  await phone.until('Words and voice saved');

  // On the train the app starts anew, and nothing answers.
  const network = (_request: Request, reply: Reply) => {
    // No headers come before this break, unlike in the iPhone's sign-in above: here the request
    // fails without any reply.
    setTimeout(() => reply.breakOff('Unable to resolve host'), 20);
    return () => undefined;
  };
  // Handing over the first phone's device carries its saved files and sign-in into the new start.
  // Its own network function replaces the earlier one, so whatever is heard from here on must come
  // from the device.
  const later = await start({ device: phone.device, haste: 5, network });
  await later.press('Read stories');
  later.open(bridge);
  await later.press('Listen to story');
  await later.until(() => later.deeds.at(-1)?.what === 'may sleep');
  // Of all the deeds one must carry a file address ending in narration.mp3, which shows that the
  // saved recording was played and not one from the service.
  expect(later.deeds.map(({ value }) => value)).toContainEqual(expect.stringMatching(/^file:.+narration\.mp3$/));
  expect(later.faults).toEqual([]);
});

test('the workbook says a kind word and then how it is, in one go', async ({ signIn }) => {
  const phone = await signIn('Asha (3 years, Nursery)', { haste: 5 });
  const heard = () => phone.until(() => phone.deeds.at(-1)?.what === 'may sleep');
  phone.open('workbook-activity/NUR01');
  await phone.press('Hear this step');
  await heard();
  await phone.press('Ball');
  await phone.press('Check my response');
  await phone.press('More help');
  // The deeds of the first hearing end with 'may sleep'. Left in place, they would satisfy heard()
  // before the feedback had begun.
  phone.deeds.length = 0;
  await phone.press('Hear feedback');
  await heard();
  // Skips the first deed and takes the value of the second, which lists its recordings with commas
  // between them. Two parts in that one value mean that both were handed over together, not played
  // by two separate calls.
  const [, { value: recordings }] = phone.deeds as [unknown, { value: string }];
  expect(recordings.split(',')).toHaveLength(2);
  // Its film is there once the second part was heard.
  await phone.until(/^Let’s see how it works/);
  expect(phone.faults).toEqual([]);
});

test('a book and a world that go on by themselves keep the phone awake, but only in front', async ({ signIn }) => {
  const phone = await signIn(kabir, { haste: 5 });
  // Balances the whole log: 'stay awake' adds 1, 'may sleep' takes 1 away, and other deeds count
  // 0. For example 'stay awake', 'play', 'may sleep' gives 1 + 0 - 1 = 0. The sum is right only
  // while the log is not emptied, so this test leaves it alone.
  const holds = () => phone.deeds.reduce((sum, { what }) => sum + (what === 'stay awake' ? 1 : what === 'may sleep' ? -1 : 0), 0);
  for (const address of ['alphabet-practice', 'our-home']) {
    phone.open(address);
    await phone.until(() => phone.pages().length && holds() === 1);
    // Going to the background must release the hold, and coming back must take it again without a
    // tap from the child.
    phone.changeState('background');
    await phone.until(() => holds() === 0);
    phone.changeState('active');
    await phone.until(() => holds() === 1);
  }
  phone.open('menu');
  await phone.until(() => holds() === 0);
});

test('the question for the microphone brings no letters, though Android calls the app hidden meanwhile', async ({ signIn }) => {
  const phone = await signIn(kabir);
  // The parent's consent comes first, since the recording awaited further down depends on it.
  phone.open('parent?section=voice');
  await phone.press('Reading practice voice');
  await phone.press(/I am this child’s parent/);
  await phone.press('Enable reading practice voice');
  await phone.until(/is enabled for this child/);

  phone.open(bridge);
  await phone.press('My turn to read');
  await phone.until('Your turn. Read the same line.');
  // Taken once the child's turn has come, so openings made on the way here do not count. After the
  // recording has begun and the phone has come to rest, the number must be the same.
  const before = phone.openings();
  await phone.press('Listen to me read');
  await phone.until(() => phone.deeds.some(({ what }) => what === 'record'));
  await phone.rest();
  expect(phone.openings()).toBe(before);
});

test('a family whose token the service refuses goes on with a new one', async ({ signIn }) => {
  // Header names are compared in lower case because HTTP does not distinguish case. A request
  // without the header gives undefined.
  const tokenOf = ({ headers }: Request) => headers.find(([name]) => name.toLowerCase() === 'authorization')?.[1];
  let latest: string | undefined;
  let refused: string | undefined;
  let refusals = 0;
  const phone = await signIn(kabir, {
    network(request, reply, send) {
      latest = tokenOf(request) ?? latest;
      // Until refused is set, all requests pass. After that just those carrying that very token
      // get a 401, so a request with a new token goes through.
      if (!refused || tokenOf(request) !== refused) return send(request, reply);
      refusals += 1;
      reply.head(401, [['Content-Type', 'application/json']]);
      reply.data(Buffer.from('{"code":"invalid_token"}'));
      reply.end();
      return () => undefined;
    },
  });
  // Set after the sign-in has finished, so the token turned down is one the service had accepted
  // until now.
  refused = latest;
  phone.open('language-practice/en-IN');
  await phone.until(/lessons complete/);
  // Without this check the test would also pass if the old token had not been used again and
  // nothing had been refused.
  expect(refusals).toBeGreaterThan(0);
});

test('a row of brisk taps presses nothing that the first one brought up', async ({ signIn }) => {
  const phone = await signIn(kabir);
  phone.open('activity/w1-class-1-numbers');
  const explore = await phone.until('Let’s explore');
  await phone.rest();
  const began = performance.now();
  await phone.tap(explore, { x: 50, time: began });
  // The taps carry their own times, 150 to 750 ms after the first, so their spacing does not
  // depend on how fast the machine runs. They land at the same x as the first, on the button that
  // has just appeared.
  for (let tap = 1; tap < 6; tap += 1) await phone.tap(await phone.until('I’m ready to learn'), { x: 50, time: began + 150 * tap });
  await phone.rest();
  expect(phone.texts()).toContain('A little thank-you');
  // A later, ordinary press must work, which shows that the button ignored the brisk taps and was
  // not simply dead.
  await phone.press('I’m ready to learn');
  await phone.until(/^Little idea 1/);
});
