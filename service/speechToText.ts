import { Hono } from 'hono';
import { recordingLimit } from '../src/companion/listening/turn';
import { Refusal } from './refusal';
import type { Service } from './service';
import { consentingFamily } from './voiceConsent';

/** What a child said. There is no recogniser here: the words come from `/dev/transcript`, and otherwise nothing was understood. */
export function speechToText(service: Service) {
  const routes = new Hono();
  routes.post('/', async (c) => {
    consentingFamily(service, c, ['tavro_conversation', 'reading_practice']);
    const { byteLength } = await c.req.arrayBuffer();
    if (!c.req.header('Content-Type')?.startsWith('audio/') || !byteLength || byteLength >= recordingLimit) {
      throw new Refusal(422, 'invalid_recording', 'Please record one short voice turn.');
    }
    const text = service.transcripts.shift();
    return c.json(text === undefined ? { text: '', outcome: 'inconclusive' } : { text });
  });
  return routes;
}
