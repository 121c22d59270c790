/*
 * Gives tests control over a running service. The routes change shared state, namely faults, clock
 * offset, transcripts and settings, and the watch middleware logs each call it sees and applies a
 * matching fault before the real answer is made. The returned settings, transcripts and now are
 * live: what a route changes is seen by whoever holds them.
 */
import { setTimeout as wait } from 'node:timers/promises';
import { Hono, type MiddlewareHandler } from 'hono';
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import * as v from 'valibot';
import { CLASS_LEVELS } from '../src/account/profileRules';
import { isThisMachine } from '../src/lib/thisMachine';
import { nurseryProgressVersions } from './nurseryProgress';
import { sentBody } from './sentBody';
import type { Service } from './service';
import type { Store } from './store';

const faultOrder = v.object({
  path: v.pipe(v.string(), v.startsWith('/')),
  status: v.optional(v.pipe(v.number(), v.integer(), v.minValue(200), v.maxValue(599))),
  body: v.optional(v.unknown()),
  delayMs: v.optional(v.pipe(v.number(), v.minValue(0))),
  times: v.optional(v.pipe(v.number(), v.integer(), v.minValue(1))),
});
const clockOrder = v.object({ now: v.pipe(v.union([v.string(), v.number()]), v.transform((now) => new Date(now)), v.date()) });
const transcriptOrder = v.object({ text: v.string() });
/**
 * The object is strict, so a misspelt setting fails with 400 instead of being ignored.
 */
const settingsOrder = v.partial(
  v.strictObject({
    voiceDisclosureVersion: v.string(),
    readingVoiceDisclosureVersion: v.string(),
    nurseryVersions: v.array(v.number()),
    confirmCompletions: v.boolean(),
    observations: v.boolean(),
    withdrawnStories: v.array(v.string()),
    publishedStories: v.array(v.string()),
    moonGarden: v.boolean(),
    /** The class of a child, by nickname: most classes can't be chosen at the sign-up yet. */
    classes: v.record(v.string(), v.picklist(CLASS_LEVELS)),
  }),
);

export interface Call {
  method: string;
  /** With its query, the text that a fault's prefix is compared with. */
  path: string;
  body: unknown;
  /** The proof of a parent's consent, where a call carries one. */
  consent?: Record<string, string>;
  status: number;
}

function consentOf({ headers }: Request) {
  const shown = [...headers].filter(([name]) => name.startsWith('x-tembari-'));
  return shown.length ? { consent: Object.fromEntries(shown) } : {};
}

const callsInLog = 2000;

const firstSettings = (): Service['settings'] => ({
  voiceDisclosureVersion: '2026-09-v1',
  readingVoiceDisclosureVersion: '2026-09-v1',
  nurseryVersions: nurseryProgressVersions,
  confirmCompletions: true,
  observations: true,
  withdrawnStories: [],
  publishedStories: ['literal-robot-en'],
  moonGarden: false,
});

/** What tests do to a service: start it anew, read its calls, make it fail, move its date, speak for a child. */
export function dev(store: Store) {
  const calls: Call[] = [];
  const settings = firstSettings();
  const transcripts: string[] = [];
  let faults: v.InferOutput<typeof faultOrder>[] = [];
  let ahead = 0;

  const routes = new Hono();
  routes.onError((error, c) => {
    if (!v.isValiError(error)) throw error;
    return c.json({ error: error.message }, 400);
  });
  // A web page from anywhere may knock at this machine, under a name of its own, too.
  routes.use(async (c, next) => {
    const { hostname, origin } = new URL(c.req.url);
    // The host must be this machine and the Origin, if sent, must equal the address called. A
    // request without an Origin header, as command-line tools send it, passes the second test.
    if (!isThisMachine(hostname) || (c.req.header('Origin') ?? origin) !== origin) return c.json({ code: 'forbidden' }, 403);
    return next();
  });
  routes.get('/log', (c) => c.json(calls));
  routes.post('/reset', (c) => {
    store.reset();
    // The log, transcripts and settings are emptied or refilled in place, because transcripts and
    // settings were handed out and a new object would not reach their holders.
    calls.length = 0;
    transcripts.length = 0;
    faults = [];
    ahead = 0;
    Object.assign(settings, firstSettings());
    return c.body(null, 204);
  });
  routes.post('/fault', async (c) => {
    faults.push(v.parse(faultOrder, await c.req.json()));
    return c.body(null, 204);
  });
  routes.post('/clock', async (c) => {
    // Keeps the distance from the real clock, not the time itself, so time goes on: set to 12:00,
    // it reads 12:05 five minutes later.
    ahead = v.parse(clockOrder, await c.req.json()).now.getTime() - Date.now();
    return c.body(null, 204);
  });
  routes.post('/transcript', async (c) => {
    transcripts.push(v.parse(transcriptOrder, await c.req.json()).text);
    return c.body(null, 204);
  });
  routes.post('/set', async (c) => {
    const { classes = {}, ...others } = v.parse(settingsOrder, await c.req.json());
    Object.assign(settings, others);
    // Goes through all families by nickname. Two children of the same name both move; a child not
    // named keeps its class.
    for (const child of store.kept.families.flatMap(({ children }) => children)) child.classLevel = classes[child.nickname] ?? child.classLevel;
    return c.body(null, 204);
  });

  /** Stands before every answer. */
  const watch: MiddlewareHandler = async (c, next) => {
    const { pathname, search } = new URL(c.req.url);
    const call: Call = { method: c.req.method, path: pathname + search, body: await sentBody(c.req.raw), ...consentOf(c.req.raw), status: 0 };
    // Logged before it is answered, with status 0 until then; the same object gets the real status
    // later.
    calls.push(call);
    if (calls.length > callsInLog) calls.shift();
    const fault = faults.find(({ path }) => call.path.startsWith(path));
    // With times 2, the first match leaves 1, and the second reaches 0 and takes the fault off the
    // list, yet still gets it. Without times a fault stays until the reset.
    if (fault?.times && (fault.times -= 1) === 0) faults = faults.filter((one) => one !== fault);
    if (fault?.delayMs) await wait(fault.delayMs);
    // A fault with a delay alone slows the call and lets it through. One with just a path answers
    // 500 and an empty object; one with a body but no status answers 200.
    if (fault && (fault.status || fault.body !== undefined || !fault.delayMs)) {
      call.status = fault.status ?? (fault.body === undefined ? 500 : 200);
      return typeof fault.body === 'string'
        ? c.body(fault.body, call.status as ContentfulStatusCode)
        : c.json(fault.body ?? {}, call.status as ContentfulStatusCode);
    }
    await next();
    call.status = c.res.status;
  };

  return { routes, watch, settings, transcripts, now: () => new Date(Date.now() + ahead) };
}
