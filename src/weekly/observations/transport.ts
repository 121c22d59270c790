/** The only way of the observations to the service, for one session of one activity. */
import * as v from 'valibot';
import { ApiError } from '../../api/ApiError';
import type { RequestOptions } from '../../api/client';
import { canonicalObservationJson } from './canonicalJson';
import { parseWeeklyObservationCatalog } from './catalog';
import { normalizeWeeklyObservationOperation, type ObservationOperation, type ObservationReceipt } from './receipts';
import {
  activityId,
  LEARNING_OBSERVATION_CAPABILITY,
  observationScope,
  type JournalCoverage,
  type ObservationCatalog,
  type ObservationEvent,
  type ObservationScope,
  type WireObservationEvent,
} from './records';
import { WeeklyObservationError } from './WeeklyObservationError';
import { serializeWeeklyObservation } from './wireEvent';

type Request = (path: string, options?: RequestOptions) => Promise<unknown>;

export interface ObservationTransportOptions extends ObservationScope {
  activity_id?: string;
  publicRequest: Request;
  authorizedRequest: Request;
  /** Whether the child is still where the observations are from. */
  isCurrent: () => boolean;
  journalCoverage?: () => JournalCoverage;
  /** A catalogue that is at hand already. */
  catalogMetadata?: () => unknown;
  /** An event can't be sent at all. */
  onCoveragePartial?: () => void;
}

const capabilities = v.object({
  schema_version: v.literal('learning_capabilities.v2'),
  observations: v.object({
    schema_version: v.literal(LEARNING_OBSERVATION_CAPABILITY),
    enabled: v.literal(true),
    session_scopes: v.pipe(v.array(v.unknown()), v.includes('weekly')),
  }),
});

/** After such a failure nobody knows whether the service has the event. */
const isUncertain = (error: unknown) =>
  error instanceof ApiError
    ? error.status === 0 || error.status >= 500 || error.code === 'network' || error.code === 'timeout'
    : error instanceof WeeklyObservationError && error.code === 'invalid_observation_receipt';

const isUnknownOperation = (error: unknown) => error instanceof ApiError && error.status === 404 && error.code === 'operation_not_found';

const never = new AbortController().signal;

export function createWeeklyObservationTransport(options: ObservationTransportOptions) {
  const { publicRequest, authorizedRequest, isCurrent, journalCoverage, catalogMetadata, onCoveragePartial } = options;
  const parsedScope = v.safeParse(observationScope, options);
  if (!parsedScope.success) throw new WeeklyObservationError('invalid_weekly_observation_scope');
  const scope = parsedScope.output;
  const headers = { 'X-Tembari-Capability': LEARNING_OBSERVATION_CAPABILITY, 'X-Tembari-Child': scope.child_id };

  let alive = true;
  let catalog: ObservationCatalog | null = null;
  let negotiations = 0;
  const sent = new Map<string, { wire: WireObservationEvent; written: string }>();
  const uncertain = new Set<string>();

  const ready = () => alive && catalog !== null && isCurrent();
  function guard(signal: AbortSignal) {
    if (signal.aborted) throw new WeeklyObservationError('cancelled');
    if (!ready()) throw new WeeklyObservationError('capability_unavailable');
  }

  async function fetchCatalog(signal: AbortSignal) {
    const { activity_id: activity } = options;
    if (!v.is(activityId, activity)) return null;
    const query = `activity_id=${activity}&class_level=${scope.class_level}`;
    const reply = await authorizedRequest(`/api/learning/v2/observations/catalog?${query}`, { headers, signal });
    const asked = { activity_id: v.literal(activity), class_level: v.literal(scope.class_level) };
    const ofThisActivity = v.looseObject({ ...asked, items: v.array(v.looseObject(asked)) });
    return { ...v.parse(ofThisActivity, reply), session_scopes: ['weekly'] };
  }

  /** The very same words each time, whatever has changed since the first. */
  function wireOf(event: ObservationEvent) {
    const written = canonicalObservationJson(event);
    const known = sent.get(event.event_id);
    if (known && known.written !== written) throw new WeeklyObservationError('idempotency_conflict');
    if (known) return known.wire;
    try {
      const wire = serializeWeeklyObservation(event, scope, catalog!, journalCoverage?.());
      sent.set(event.event_id, { wire, written });
      return wire;
    } catch (error) {
      onCoveragePartial?.();
      throw error;
    }
  }

  async function call(event: ObservationEvent, wire: WireObservationEvent, signal: AbortSignal, post: boolean) {
    guard(signal);
    const reply = await (post
      ? authorizedRequest('/api/learning/v2/events', { method: 'POST', json: wire, headers, signal })
      : authorizedRequest(`/api/learning/v2/operations/${event.event_id}`, { headers, signal }));
    guard(signal);
    return normalizeWeeklyObservationOperation(reply, event, wire);
  }

  return {
    /** Whether the service wants to know; never fails. */
    async negotiate(signal = never): Promise<boolean> {
      const round = ++negotiations;
      const stale = () => !alive || round !== negotiations || !isCurrent() || signal.aborted;
      catalog = null;
      try {
        const offer = await publicRequest('/api/learning/v2/capabilities', { signal });
        if (stale() || !v.is(capabilities, offer)) return false;
        const found = catalogMetadata?.() ?? (await fetchCatalog(signal));
        if (stale()) return false;
        catalog = parseWeeklyObservationCatalog(found);
        return true;
      } catch {
        return false;
      }
    },
    capability: () => ({ client: [LEARNING_OBSERVATION_CAPABILITY], server: ready() ? [LEARNING_OBSERVATION_CAPABILITY] : [] }),
    item: (id: string) => (ready() ? catalog!.items.find((item) => item.item_id === id) : undefined),

    async send(event: ObservationEvent, signal: AbortSignal): Promise<ObservationReceipt> {
      guard(signal);
      const wire = wireOf(event);
      if (uncertain.has(event.event_id)) {
        try {
          const { receipt } = await call(event, wire, signal, false);
          uncertain.delete(event.event_id);
          return receipt;
        } catch (error) {
          if (!isUnknownOperation(error)) throw error;
        }
      }
      try {
        const { receipt } = await call(event, wire, signal, true);
        uncertain.delete(event.event_id);
        return receipt;
      } catch (error) {
        if (isUncertain(error)) uncertain.add(event.event_id);
        throw error;
      }
    },

    async operation(event: ObservationEvent, signal = never): Promise<ObservationOperation> {
      guard(signal);
      return call(event, wireOf(event), signal, false);
    },

    /** For good. */
    invalidate() {
      alive = false;
      catalog = null;
      negotiations += 1;
    },
  };
}

export type WeeklyObservationTransport = ReturnType<typeof createWeeklyObservationTransport>;
