import { Hono } from 'hono';
import { beforeEach, expect, test, vi } from 'vitest';
import type { VoiceConsentHeaders, VoicePurpose } from '../src/account/voiceConsent';
import { api } from './api';
import { database } from './database';
import { exampleParents, type Family } from './families';
import type { Service } from './service';
import { createStore } from './store';
import { openSession, sessionReply } from './tokens';

vi.mock('../src/platform/serviceOrigin', () => ({ serviceOrigin: 'http://localhost', allowsLocalService: true }));
const { authorizedRequest, bindAuthorization } = await import('../src/api/client');
const { transcribeTurn } = await import('../src/companion/listening/transcribeTurn');

const version = 'v2';
const { signal } = new AbortController();
let service: Service;
let family: Family;
let asha: Family;
vi.spyOn(console, 'warn').mockReturnValue();
vi.spyOn(console, 'info').mockReturnValue();

beforeEach(() => {
  const store = createStore();
  const settings = { voiceDisclosureVersion: version, readingVoiceDisclosureVersion: version } as Service['settings'];
  service = { store, settings, now: () => new Date(), transcripts: [], recordings: {} as Service['recordings'], readings: () => never() };
  const app = new Hono().route('/api', api(service)).route('/rest/v1', database(service));
  vi.stubGlobal('fetch', async (address: string, init: RequestInit) => app.request(address, init));
  const familyOf = (id: string) => store.kept.families.find((one) => one.id === id)!;
  family = familyOf(exampleParents['Kabir (6 years, Class 1)']);
  asha = familyOf(exampleParents['Asha (3 years, Nursery)']);
  const { access_token: token } = sessionReply(store, openSession(store, family));
  bindAuthorization(async () => ({ token, owner: family.id, epoch: 1 }), () => true);
});
const never = () => {
  throw new Error('Not part of this test.');
};

function consent(purpose: VoicePurpose = 'tavro_conversation'): VoiceConsentHeaders {
  const id = crypto.randomUUID();
  const child = family.children[0]!.id;
  family.consents.push({ id, child_id: child, purpose, disclosure_version: version, granted_at: '', withdrawn_at: null });
  return { 'X-Tembari-Child': child, 'X-Tembari-Purpose': purpose, 'X-Tembari-Consent-Id': id, 'X-Tembari-Consent-Version': version };
}
const turn = (headers: VoiceConsentHeaders) => transcribeTurn(new Uint8Array([1]), 'en', headers, signal);

test('a child is heard with the words that the service was given, and otherwise not understood', async () => {
  service.transcripts.push('  Which letter is this?  ');
  const headers = consent();
  expect(await turn(headers)).toBe('Which letter is this?');
  expect(await turn(headers)).toBe('');
  expect(await turn(consent('reading_practice'))).toBe('');
  await expect(authorizedRequest('/api/stt', { method: 'POST', headers, json: {} })).rejects.toMatchObject({ status: 422 });
});

test.each<[string, () => object | void, number, string]>([
  ['of another family', () => ({ 'X-Tembari-Child': asha.children[0]!.id }), 400, 'invalid_child'],
  ['for another purpose', () => ({ 'X-Tembari-Purpose': 'reading_practice' }), 403, 'voice_consent_required'],
  ['that was withdrawn', () => void (family.consents[0]!.withdrawn_at = 'now'), 403, 'voice_consent_required'],
  ['to an older text', () => void (service.settings.voiceDisclosureVersion = 'v3'), 403, 'voice_consent_required'],
  ['that was withdrawn and given anew', () => ({ 'X-Tembari-Consent-Id': crypto.randomUUID() }), 409, 'voice_consent_changed'],
])('consent %s lets no child be heard', async (_, change, status, code) => {
  const headers = consent();
  await expect(turn({ ...headers, ...change() })).rejects.toMatchObject({ status, code });
});
