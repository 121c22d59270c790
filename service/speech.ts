/*
 * Answers a POST with a companion's spoken line as base64 audio, together with the words and their
 * timing.
 */
import { Hono } from 'hono';
import * as v from 'valibot';
import { SELECTABLE_COMPANIONS } from '../src/lib/companionIds';
import type { Service } from './service';
import { consentingFamily } from './voiceConsent';

/**
 * Trimming comes before the length checks, so blanks alone are refused and spaces around 3000
 * characters are not counted.
 */
const line = v.object({
  text: v.pipe(v.string(), v.trim(), v.nonEmpty(), v.maxLength(3000)),
  companion: v.picklist(SELECTABLE_COMPANIONS),
  language: v.picklist(['en', 'hi', 'hinglish']),
  require_elevenlabs: v.literal(true),
});

/** A companion's answer, spoken while the child waits. */
export function speech(service: Service) {
  const routes = new Hono();
  routes.post('/', async (c) => {
    consentingFamily(service, c);
    const { text, companion: speaker, language } = v.parse(line, await c.req.json());
    // Whatever is not 'en' is spoken as 'hi', 'hinglish' included.
    const { base64, words } = await service.recordings.speak({ text, speaker, language: language === 'en' ? 'en' : 'hi' });
    return c.json({ text, timing_status: 'aligned', words, audio_base64: base64 }, 200, { 'X-Tavro-Provider': 'elevenlabs' });
  });
  return routes;
}
