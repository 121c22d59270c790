import * as v from 'valibot';

const attempt = v.looseObject({});
const session = v.looseObject({
  sessionId: v.string(),
  adultAssisted: v.fallback(v.boolean(), false),
  attempts: v.fallback(v.array(v.unknown()), []),
});

export interface OnlineSession {
  sessionId: string;
  valid: number;
  /** Right at the first touch, without help. */
  independent: number;
  adultAssisted: boolean;
}

/** The sessions that the service keeps, or null while its answer is none. What is no session is left out. */
export function onlineSessions(reply: unknown): OnlineSession[] | null {
  if (!Array.isArray(reply)) return null;
  return reply.flatMap((entry: unknown): OnlineSession[] => {
    const parsed = v.safeParse(session, entry);
    if (!parsed.success) return [];
    const { sessionId, adultAssisted, attempts } = parsed.output;
    const valid = attempts.filter((one) => v.is(attempt, one)).filter(({ validity }) => validity === 'valid');
    const alone = valid.filter(
      ({ modality, firstValid, support, correctness }) =>
        modality === 'touch' && firstValid === true && support === 'independent' && correctness === 'correct',
    );
    return [{ sessionId, valid: valid.length, independent: adultAssisted ? 0 : alone.length, adultAssisted }];
  });
}
