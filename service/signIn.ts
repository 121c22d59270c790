import { createHash, randomBytes } from 'node:crypto';
import { Hono } from 'hono';
import type { ContentfulStatusCode } from 'hono/utils/http-status';
import * as v from 'valibot';
import { EXPLORER_AGES } from '../src/account/profileRules';
import { isThisMachine } from '../src/lib/thisMachine';
import { askedAddress } from './askedAddress';
import { createFamily, exampleParents, familiesMadeHere, userRecord } from './families';
import { Refusal } from './refusal';
import type { Service } from './service';
import { refusalPage, signInPage } from './signInPage';
import { openSession, sessionReply, signedIn } from './tokens';

const codeLifetime = 5 * 60_000;

const startQuery = v.object({
  provider: v.literal('google'),
  redirect_to: v.pipe(v.string(), v.url()),
  code_challenge: v.pipe(v.string(), v.regex(/^[\w-]{43}$/)),
  code_challenge_method: v.pipe(v.string(), v.toLowerCase(), v.literal('s256')),
});
const exchange = v.object({ auth_code: v.string(), code_verifier: v.pipe(v.string(), v.regex(/^[\w.~-]{43,128}$/)) });
const refresh = v.object({ refresh_token: v.string() });
/** What a parent may change by hand. The rest goes through functions that check it, such as a phone number that nobody else has. */
const userChange = v.object({
  data: v.partial(
    v.object({
      child_age: v.picklist(EXPLORER_AGES),
      child_age_child: v.pipe(v.string(), v.uuid()),
      tembari_learning_stage: v.picklist(['dadova-ravidivi', 'school']),
      tembari_learning_stage_child: v.pipe(v.string(), v.uuid()),
      tembari_parent_welcome_done: v.literal(true),
    }),
  ),
});

/** A web page from anywhere may reach this machine under a name of its own. Through a tunnel only phones sign in: no page can read where that leads. */
function mayReturnTo(target: URL, asked: URL) {
  const toPhone = target.protocol === 'tembari:';
  return isThisMachine(asked.hostname) ? toPhone || target.host === asked.host : toPhone && asked.protocol === 'https:';
}

/** Hosted sign-in. The page with the families stands where Google's choice of accounts would be. */
export function signIn({ store }: Service) {
  const codes = new Map<string, { family: string; challenge: string; expires: number }>();
  const routes = new Hono();

  routes.onError((error, c) => {
    if (v.isValiError(error)) return c.json({ code: 400, error_code: 'validation_failed', msg: error.message }, 400);
    if (!(error instanceof Refusal)) throw error;
    // The hosted client takes exactly this status and code for a session that was ended elsewhere.
    const status: ContentfulStatusCode = error.code === 'session_not_found' ? 403 : error.status;
    return c.json({ code: status, error_code: error.code, msg: error.message }, status);
  });

  routes.get('/settings', (c) => c.json({ external: { google: true }, disable_signup: false }));

  routes.on(['GET', 'POST'], '/authorize', async (c) => {
    c.header('Cache-Control', 'no-store');
    c.header('Content-Security-Policy', "default-src 'none'; style-src 'unsafe-inline'; frame-ancestors 'none'");
    const start = v.safeParse(startQuery, c.req.query());
    const target = start.success ? new URL(start.output.redirect_to) : null;
    const asked = askedAddress(c);
    if (!start.success || !target || !mayReturnTo(target, asked)) return c.html(refusalPage, 400);
    // Strangers reach a tunnel, too: they neither see the families that were made here nor come in as one.
    const madeHere = asked.protocol === 'https:' ? [] : familiesMadeHere(store.kept.families);
    if (c.req.method === 'GET') return c.html(signInPage(madeHere));

    const choice = (await c.req.parseBody()).family;
    const open = [...Object.values(exampleParents), ...madeHere.map(({ id }) => id)];
    const chosen = choice === 'new' ? createFamily() : store.kept.families.find(({ id }) => id === choice && open.includes(id));
    if (!chosen) {
      target.searchParams.set('error', 'access_denied');
      return c.redirect(target.href, 303);
    }
    if (choice === 'new') store.kept.families.push(chosen);
    const code = randomBytes(24).toString('base64url');
    codes.set(code, { family: chosen.id, challenge: start.output.code_challenge, expires: Date.now() + codeLifetime });
    target.searchParams.set('code', code);
    return c.redirect(target.href, 303);
  });

  routes.post('/token', async (c) => {
    c.header('Cache-Control', 'no-store');
    const body = await c.req.json();
    if (c.req.query('grant_type') === 'refresh_token') {
      const { refresh_token: token } = v.parse(refresh, body);
      const session = store.kept.sessions.find(({ refreshToken }) => refreshToken === token);
      if (!session) throw new Refusal(400, 'refresh_token_not_found', 'Invalid refresh Token: refresh Token Not Found');
      return c.json(sessionReply(store, session));
    }
    if (c.req.query('grant_type') !== 'pkce') throw new Refusal(400, 'validation_failed', 'Unsupported grant type');
    const { auth_code: code, code_verifier: verifier } = v.parse(exchange, body);
    const attempt = codes.get(code);
    // Used up by the first try, whether or not that succeeds.
    codes.delete(code);
    const family = store.kept.families.find(({ id }) => id === attempt?.family);
    const proved = attempt?.challenge === createHash('sha256').update(verifier).digest('base64url');
    if (!attempt || !family || !proved || attempt.expires < Date.now()) {
      throw new Refusal(400, 'bad_code_verifier', 'This sign-in was not started here, or its code was used before.');
    }
    return c.json(sessionReply(store, openSession(store, family)));
  });

  routes.get('/user', (c) => c.json(userRecord(signedIn(store, c.req.header('Authorization')).family)));

  routes.put('/user', async (c) => {
    const { family } = signedIn(store, c.req.header('Authorization'));
    const { data } = v.parse(userChange, await c.req.json());
    Object.assign(family.metadata, data);
    return c.json(userRecord(family));
  });

  routes.post('/logout', (c) => {
    const { session } = signedIn(store, c.req.header('Authorization'));
    const everywhere = c.req.query('scope') !== 'local';
    store.kept.sessions = store.kept.sessions.filter((one) => (everywhere ? one.family !== session.family : one.id !== session.id));
    return c.body(null, 204);
  });

  return routes;
}
