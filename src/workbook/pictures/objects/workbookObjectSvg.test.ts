/*
 * Walks through the choices and order items of the workbook steps, so a step that names a thing
 * without a drawing fails here. It also pins the error for an unknown kind and the narrow effect
 * of a colour.
 */
import { expect, test } from 'vitest';
import { workbookInteraction } from '../../../content/workbook/specs';
import { workbookSteps } from '../../../content/workbook/steps';
import { learningObjectSvg } from '../../../pictures/learningObjects';
import { workbookObjectSvg } from './workbookObjectSvg';

test('every answer that names a thing has its picture', () => {
  for (const { parts, order = [] } of workbookSteps.map(workbookInteraction)) {
    for (const { object, color } of [...parts.flatMap(({ choices }) => choices), ...order]) {
      if (object) expect(workbookObjectSvg(object, color), object).toContain('<svg');
    }
  }
  expect(() => workbookObjectSvg('dragon')).toThrow('workbook_object_not_authored:dragon');
});

test('a colour makes a shape card, and changes nothing else', () => {
  expect(workbookObjectSvg('circle')).toBe(learningObjectSvg('circle'));
  expect(workbookObjectSvg('circle', '#BC9BCB')).toContain('#BC9BCB');
  // A bear is looked up as 'toy', and the colour is passed over because a bear is neither circle
  // nor square.
  expect(workbookObjectSvg('bear', '#BC9BCB')).toBe(learningObjectSvg('toy'));
});
