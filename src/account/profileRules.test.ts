/*
 * Pins down the profile rules with tables of examples: phone numbers, nicknames, the set-up form,
 * details saved per child, and the match between a typed login and the signed-in user. The
 * functions are called directly with plain values, so a row can be added without any set-up. The
 * form cases start from one valid form and change only the fields they name.
 */
import { expect, test } from 'vitest';
import {
  displayParentPhone,
  googleProfileDetails,
  isChildNickname,
  isParentPhone,
  learningStage,
  matchesLoginIdentity,
  needsParentWelcome,
  parentPhone,
  profileAge,
  type GoogleProfileForm,
} from './profileRules';

// Columns are what was typed, what is saved and what is shown. Spaces, dots, dashes, brackets and
// a leading 0 or 91 fall away before +91 is added. The last number has ten digits but starts with
// 5, so it gets no prefix and is not valid.
test.each([
  ['98765 43210', '+919876543210', '9876543210'],
  ['0-98765-43210', '+919876543210', '9876543210'],
  ['(91) 98765.43210', '+919876543210', '9876543210'],
  ['+91 98765 43210', '+919876543210', '9876543210'],
  ['+44 20 7946 0958', '+442079460958', '+44 20 7946 0958'],
  ['5876543210', '5876543210', '5876543210'],
])('the phone %s', (typed, saved, shown) => {
  expect(parentPhone(typed)).toBe(saved);
  expect(isParentPhone(saved)).toBe(saved.startsWith('+'));
  expect(displayParentPhone(typed)).toBe(shown);
});

// The limits lie at 24 characters and two words: 25 letters or a third word fail, as do digits and
// a leading hyphen.
test.each([
  ['Mira', true],
  ['मीरा देवी', true],
  ['Anne-Marie', true],
  ['x'.repeat(24), true],
  ['x'.repeat(25), false],
  ['-Mira', false],
  ['Mira Devi Rao', false],
  ['Mira2', false],
  ['', false],
])('the nickname "%s"', (nickname, allowed) => {
  expect(isChildNickname(nickname)).toBe(allowed);
});

const form: GoogleProfileForm = { age: 3, nickname: ' Mira ', phone: '9876543210', selectedClass: 'Dadova Ravidivi', consent: true };

// The nickname is trimmed, the phone gains its prefix, and the first class choice is saved as
// nursery with its own stage. Choosing Nursery itself gives the school stage instead.
test('the set-up form becomes the family’s first profile', () => {
  expect(googleProfileDetails(form)).toMatchObject({
    child_age: 3,
    child_nickname: 'Mira',
    parent_phone: '+919876543210',
    child_class: 'nursery',
    tembari_learning_stage: 'dadova-ravidivi',
  });
  expect(googleProfileDetails({ ...form, selectedClass: 'Nursery' }).tembari_learning_stage).toBe('school');
});

// The rows follow the order of the checks: age, nickname, class, phone, consent. A form with the
// phone 12345 and no consent complains about the phone, so reordering the checks changes what a
// parent reads first.
test.each<[Partial<GoogleProfileForm>, string]>([
  [{ age: 7, nickname: '' }, 'Choose an age'],
  [{ nickname: '', selectedClass: null }, 'Enter a nickname'],
  [{ selectedClass: null, phone: '' }, 'Choose Dadova Ravidivi or Nursery.'],
  [{ phone: '12345', consent: false }, 'Enter a valid 10-digit mobile number.'],
  [{ consent: false }, 'Confirm that you are the parent'],
])('a form with %o says the first thing that is wrong', (change, sentence) => {
  expect(() => googleProfileDetails({ ...form, ...change })).toThrow(sentence);
});

// Each saved value has a partner key naming its child. For another child the age falls back to
// null and the stage to school, rather than borrowing the first child's.
test('what is saved for one child counts for no other', () => {
  const metadata = {
    child_age: 4,
    child_age_child: 'asha',
    tembari_learning_stage: 'dadova-ravidivi',
    tembari_learning_stage_child: 'asha',
    tembari_google_profile: true,
  };
  expect([profileAge(metadata, 'asha'), profileAge(metadata, 'kabir'), profileAge(metadata, null)]).toEqual([4, null, null]);
  expect([learningStage(metadata, 'asha'), learningStage(metadata, 'kabir')]).toEqual(['dadova-ravidivi', 'school']);
  expect([needsParentWelcome(metadata, 'asha'), needsParentWelcome(metadata, null)]).toEqual([true, false]);
});

const parent = { id: 'parent-1', email: 'Mira@example.in' };

// An email matches whatever its case and outer spaces. A username counts only when the record
// holds both that identifier and the id of this very user, and an anonymous user fails even with
// the right email.
test.each([
  [' MIRA@example.in ', {}, parent, true],
  ['mira', {}, parent, false],
  ['mira', { user_id: 'parent-1', identifier: 'mira' }, parent, true],
  ['mira', { user_id: 'parent-1' }, parent, false],
  ['mira', { user_id: 'parent-2', identifier: 'mira' }, parent, false],
  ['mira@example.in', {}, { ...parent, is_anonymous: true }, false],
  ['', {}, { id: '', email: '' }, false],
])('"%s" with the record %j is %j: %s', (typed, record, user, matches) => {
  expect(matchesLoginIdentity(typed, record, user)).toBe(matches);
});
