import { sha256Utf8 } from '../../lib/sha256';
import { WeeklyObservationError } from './WeeklyObservationError';

/**
 * The one text of a record, on which the app and the service must agree to the letter. What their languages would write
 * differently, such as a fraction, or leave out, such as an undefined member, is refused.
 */
export function canonicalObservationJson(value: unknown): string {
  if (value === null || typeof value === 'boolean' || typeof value === 'string') return JSON.stringify(value);
  if (Number.isSafeInteger(value)) return String(value);
  if (typeof value !== 'object') throw new WeeklyObservationError('invalid_observation');
  if (Array.isArray(value)) return `[${Array.from(value, canonicalObservationJson).join()}]`;
  const members = Object.entries(value).sort(([one], [other]) => (one < other ? -1 : 1));
  return `{${members.map(([name, member]) => `${JSON.stringify(name)}:${canonicalObservationJson(member)}`).join()}}`;
}

export const digestOf = (value: unknown) => sha256Utf8(canonicalObservationJson(value));
