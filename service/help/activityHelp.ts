/** Answers what a child asks about the step in front of it, out of the app's own content. */
import { Hono } from 'hono';
import * as v from 'valibot';
import { Refusal } from '../refusal';
import type { Service } from '../service';
import { consentingFamily } from '../voiceConsent';
import { discoveryHelp } from './discoveryHelp';
import { foundationHelp } from './foundationHelp';
import { helpQuestion, helpScope, type HelpQuestion, type HelpScope } from './helpQuestion';
import { journeyHelp } from './journeyHelp';
import { weeklyHelp } from './weeklyHelp';
import { workbookHelp } from './workbookHelp';

const asking = v.object({ scope: helpScope });

interface Helper {
  knows: (scope: HelpScope) => boolean;
  /** Everything there is to say, the gentlest first. */
  answers: (asked: HelpQuestion) => readonly string[];
}
const helpers = new Map<string, Helper>([
  ['foundation', foundationHelp],
  ['journey', journeyHelp],
  ['weekly', weeklyHelp],
  ['uvi', discoveryHelp],
  ['workbook', workbookHelp],
]);

const helperFor = (scope: HelpScope) => {
  const helper = helpers.get(scope.experience);
  return helper?.knows(scope) ? helper : undefined;
};

/** A child who asks again hears something new, as long as there is something, and then what it heard longest ago. */
function nextAnswer(answers: readonly string[], { history }: HelpQuestion) {
  const said = history.filter(({ role }) => role === 'assistant').map(({ content }) => content);
  return answers.reduce((next, answer) => (said.lastIndexOf(answer) < said.lastIndexOf(next) ? answer : next));
}

export function activityHelp(service: Service) {
  const routes = new Hono();
  routes.post('/capabilities', async (c) => {
    consentingFamily(service, c);
    const { scope } = v.parse(asking, await c.req.json());
    return c.json({ enabled: helperFor(scope) !== undefined, contract: 'activity_help.v1', grounding: 'server-owned' });
  });
  routes.post('/answer', async (c) => {
    consentingFamily(service, c);
    const asked = v.parse(helpQuestion, await c.req.json());
    const helper = helperFor(asked.scope);
    if (!helper) throw new Refusal(404, 'step_not_found', 'There is no help for this step.');
    return c.json({ scope: asked.scope, answer: nextAnswer(helper.answers(asked), asked) });
  });
  return routes;
}
