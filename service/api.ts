/*
 * Builds the HTTP routes of the app's service over one shared store and its settings. A handler
 * finds the family from the Authorization header, then the child within that family, and hands the
 * child to a function that shapes the reply. Handlers throw when something is wrong, and one error
 * handler turns that into a status and a code. Larger subjects have routers of their own, which
 * are mounted under their prefixes before the final catch-all.
 */
import { Hono } from 'hono';
import * as v from 'valibot';
import { CLASS_LEVELS, isApprovedCompanionSelection } from '../src/account/profileRules';
import type { CompanionId } from '../src/content/companions';
import { askedAddress } from './askedAddress';
import { companionVoice } from './companionVoice';
import { designatedAdmin } from './designatedAdmin';
import { accountRecord, childOf, companionRecord, completeOnboarding, weeklyHistory } from './families';
import { familyStories } from './familyStories';
import { activityHelp } from './help/activityHelp';
import { languageJourney } from './languageJourney';
import { learningReport } from './learningReport';
import { narration } from './narration';
import { observations } from './observations';
import { parentCommunityPage } from './parentCommunity';
import { Refusal } from './refusal';
import { publishableKey, type Service } from './service';
import { speech } from './speech';
import { speechToText } from './speechToText';
import { stories } from './stories';
import { signedIn } from './tokens';
import { weeklyJourney } from './weeklyJourney';

/**
 * The custom check replaces a list of names, so the approval rule stays in the profile rules
 * alone.
 */
const companionChoice = v.object({ buddy: v.custom<CompanionId>(isApprovedCompanionSelection) });

const anyClass = v.picklist(CLASS_LEVELS);

/** The app's own HTTP service. */
export function api(service: Service) {
  const { store, settings } = service;
  const routes = new Hono();
  // Used at the start of the handlers that need a family, so a refused sign-in ends them before
  // any child is looked up.
  const parent = (authorization?: string) => signedIn(store, authorization).family;

  // Input that fails its schema becomes a 422 with a general text, and a Refusal brings its own
  // status and code. Any other error is thrown on, so it is not dressed up as an answer for the
  // parent.
  routes.onError((error, c) => {
    if (v.isValiError(error)) return c.json({ code: 'invalid_input', detail: 'Please check what you entered and try again.' }, 422);
    if (!(error instanceof Refusal)) throw error;
    return c.json({ code: error.code, detail: error.message }, error.status);
  });

  routes.get('/learning/web-config', (c) => {
    return c.json({
      enabled: true,
      url: askedAddress(c).origin,
      publishableKey,
      voiceConsentRequired: true,
      voiceDisclosureVersion: settings.voiceDisclosureVersion,
      readingVoiceDisclosureVersion: settings.readingVoiceDisclosureVersion,
      privacyContact: 'privacy@tembari.example',
    });
  });

  routes.post('/account/onboarding', (c) => {
    completeOnboarding(parent(c.req.header('Authorization')));
    return c.json({ complete: true });
  });

  routes.get('/learning/account', (c) => c.json(accountRecord(parent(c.req.header('Authorization')))));

  routes.get('/account/profile', (c) => {
    const { id, email } = parent(c.req.header('Authorization'));
    return c.json({ id, email, username: null });
  });

  routes.get('/learning/children/:id/class-selection', (c) => {
    const child = childOf(parent(c.req.header('Authorization')), c.req.param('id'));
    return c.json({ child_id: child.id, class_level: child.classLevel });
  });

  routes
    .get('/companions/children/:id/preference', (c) =>
      c.json(companionRecord(childOf(parent(c.req.header('Authorization')), c.req.param('id')))),
    )
    .put(async (c) => {
      const child = childOf(parent(c.req.header('Authorization')), c.req.param('id'));
      // Parsing throws before the assignment, so a choice that is not approved leaves the old
      // companion in place.
      child.companion = v.parse(companionChoice, await c.req.json()).buddy;
      return c.json({ saved: true, ...companionRecord(child) });
    });

  routes.get('/learning/children/:id/report', (c) =>
    c.json(learningReport(childOf(parent(c.req.header('Authorization')), c.req.param('id')), service.now())),
  );

  routes.get('/learning/weekly/children/:id/history', (c) => {
    const child = childOf(parent(c.req.header('Authorization')), c.req.param('id'));
    // A missing class_level fails the list just as an unknown one does, and is answered with 422.
    return c.json(weeklyHistory(child, v.parse(anyClass, c.req.query('class_level'))));
  });

  // Opened as a page, so a visitor is led to the sign-in instead of being told a code.
  routes.get('/parent-community/app', (c) => {
    try {
      parent(c.req.header('Authorization'));
    } catch (error) {
      // Only a Refusal leads to the sign-in; other errors go on to the error handler.
      if (error instanceof Refusal) return c.redirect('/login');
      throw error;
    }
    return c.html(parentCommunityPage);
  });

  routes.route('/learning/designated-admin', designatedAdmin(service));
  routes.route('/learning/languages', languageJourney(service));
  routes.route('/learning/weekly/children', weeklyJourney(service));
  // Two routers share this prefix, so their paths must not overlap: the one mounted first would
  // answer.
  routes.route('/learning/v2', companionVoice(service));
  routes.route('/learning/v2', observations(service));
  routes.route('/narration', narration(service));
  routes.route('/stt', speechToText(service));
  routes.route('/tts', speech(service));
  routes.route('/activity-help', activityHelp(service));
  routes.route('/', stories(service));
  routes.route('/', familyStories(service));

  // Must stay last, because routes are tried in the order in which they were added, and this one
  // matches every path.
  routes.all('*', (c) => c.json({ code: 'not_found' }, 404));

  return routes;
}
