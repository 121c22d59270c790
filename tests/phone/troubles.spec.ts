/** What phones, and only phones, do to the app. */
import { expect, test } from './phone';

const kabir = 'Kabir (6 years, Class 1)';

test('a page opens again after the system has ended it', async ({ signIn }) => {
  const phone = await signIn(kabir, { haste: 5 });
  for (const address of ['alphabet-practice', 'learn?world=maths', 'our-home']) {
    phone.open(address);
    await phone.rest();
    const [page] = phone.pages();
    phone.tell(page!, 'topRenderProcessGone', { didCrash: false });
    await phone.press('Try again');
    await phone.until(() => phone.pages().some(({ tag }) => tag !== page!.tag));
  }
  expect(phone.faults).toEqual([]);
});
