/*
 * Answers the app's database calls over HTTP from the families in the store. Functions are called
 * by POST under /rpc, tables are read by GET with filters in the query, and class selections are
 * posted as rows. Apart from the invite check, data is reached through the family that the
 * Authorization header leads to, and that family is what the functions and table views are given.
 * Bodies are parsed before use. Refusals and validation errors thrown on the way end in one
 * handler, which gives them the code, message, details and hint of a database error.
 */
import { randomUUID } from 'node:crypto';
import { Hono } from 'hono';
import * as v from 'valibot';
import { CLASS_LEVELS, parentPhone } from '../src/account/profileRules';
import { changeClass } from './classChanges';
import { addChild, childOf, childRecord, referrals, startupSnapshot, type Family } from './families';
import { familyVisitFunctions } from './familyVisits';
import { nurseryProgressFunctions } from './nurseryProgress';
import { Refusal } from './refusal';
import type { Service } from './service';
import { signedIn } from './tokens';
import { weeklyAttempts } from './weeklyJourney';

const anyClass = v.picklist(CLASS_LEVELS);
const shortName = v.pipe(v.string(), v.trim(), v.nonEmpty(), v.maxLength(24));
const publishedVersion = v.pipe(v.string(), v.maxLength(40));

/**
 * The profile part is partial: a caller may send some of its fields or none, but those it sends
 * must be valid.
 */
const parentPhoneCall = v.object({
  p_phone: v.string(),
  p_profile: v.partial(
    v.object({
      child_age: v.picklist([2, 3, 4, 5, 6]),
      child_nickname: shortName,
      child_class: anyClass,
      tembari_learning_stage: v.picklist(['dadova-ravidivi', 'school']),
      tembari_google_profile: v.literal(true),
      tembari_cloud_notice: publishedVersion,
      tembari_onboarding_version: publishedVersion,
      tembari_invited_by: v.pipe(v.string(), v.regex(/^[0-9A-F]{12}$/)),
    }),
  ),
});
const saveChildCall = v.object({
  p_id: v.nullable(v.string()),
  p_nickname: shortName,
  p_grade: v.pipe(v.number(), v.integer(), v.minValue(1), v.maxValue(5)),
  p_avatar: v.pipe(v.string(), v.nonEmpty(), v.maxLength(40)),
});
const inviteCall = v.object({ p_code: v.string() });
const voiceConsentCall = v.object({
  p_child: v.string(),
  p_grant: v.boolean(),
  p_purpose: v.picklist(['tavro_conversation', 'reading_practice']),
  p_ack_version: v.nullable(v.string()),
});
const classSelection = v.object({ child_id: v.string(), parent_id: v.string(), class_level: anyClass });

/** Functions that need a signed-in parent; each answers from that parent's family alone. */
const functions: Record<string, (family: Family, body: unknown, service: Service) => unknown> = {
  ...nurseryProgressFunctions,
  ...familyVisitFunctions,

  tembari_mobile_weekly_attempts: weeklyAttempts,
  tembari_class_change: changeClass,
  tembari_mobile_startup: (family) => startupSnapshot(family),
  tembari_family_referrals: (family, _body, { store, now }) => referrals(family, store.kept.families, now()),

  tembari_set_parent_phone(family, body, { store }) {
    const input = v.parse(parentPhoneCall, body);
    const phone = parentPhone(input.p_phone);
    // A plus, a first digit from 1 to 9, then 6 to 14 more digits: 7 to 15 digits in all. A number
    // that starts with +0 is refused.
    if (!/^\+[1-9]\d{6,14}$/.test(phone)) throw new Refusal(422, 'PT422', 'invalid_parent_phone');
    // The family itself is left out of the search, so a parent can save the same number again
    // without a conflict.
    if (store.kept.families.some((other) => other !== family && other.metadata.parent_phone === phone)) {
      throw new Refusal(409, 'PT409', 'parent_phone_in_use');
    }
    // A family whose child is known only adds the phone: who invited it, for one, is settled.
    Object.assign(family.metadata, family.children.length ? {} : input.p_profile, { parent_phone: phone });
    return true;
  },

  tembari_accept_notice(family, body) {
    family.metadata.tembari_cloud_notice = v.parse(v.object({ p_version: v.literal('2026-09-v1') }), body).p_version;
    return true;
  },

  // Adds a child or updates one, depending on the id; a null or empty id adds. A new child of
  // grade 3 starts in class-3. For a known child the grade changes here but classLevel stays as it
  // was.
  tembari_save_child(family, body) {
    const { p_id: id, p_nickname: nickname, p_grade: grade, p_avatar: avatar } = v.parse(saveChildCall, body);
    const child = id ? childOf(family, id) : addChild(family, nickname, grade, avatar, `class-${grade}` as v.InferOutput<typeof anyClass>);
    Object.assign(child, { nickname, grade, avatar });
    // The family's own nickname field follows whichever child was saved last.
    family.metadata.child_nickname = nickname;
    return childRecord(family, child);
  },

  tembari_set_voice_consent(family, body, { settings, now }) {
    const { p_child: id, p_grant: grant, p_purpose: purpose, p_ack_version: version } = v.parse(voiceConsentCall, body);
    const child = childOf(family, id);
    const current = purpose === 'reading_practice' ? settings.readingVoiceDisclosureVersion : settings.voiceDisclosureVersion;
    // The version matters for a grant alone: a parent can withdraw consent whatever version is
    // sent, null included.
    if (grant && version !== current) throw new Refusal(409, 'PT409', 'voice_disclosure_changed');
    const time = now().toISOString();
    // Closes the open consents for this child and purpose, on a withdrawal and on a new grant
    // alike, so at most one stays open. Because of ??=, a consent withdrawn earlier keeps its
    // first withdrawal time.
    for (const consent of family.consents) {
      if (consent.child_id === child.id && consent.purpose === purpose) consent.withdrawn_at ??= time;
    }
    if (grant) {
      family.consents.push({ id: randomUUID(), child_id: child.id, purpose, disclosure_version: current, granted_at: time, withdrawn_at: null });
    }
    return { child_id: child.id, purpose, effective: grant, disclosure_version: grant ? current : null };
  },
};

type Row = Record<string, unknown>;

/** Tables as one family sees them: nobody else's rows are there to be found. */
const tables: Record<string, (family: Family) => Row[]> = {
  tembari_class_selections: (family) =>
    family.children.map((child) => ({ child_id: child.id, parent_id: family.id, class_level: child.classLevel })),
  tembari_child_voice_consents: (family) => family.consents.map((consent) => ({ ...consent, parent_id: family.id })),
};

/** Applies the column filters of a query address: `column=eq.value` and `column=is.null`. */
function matching(rows: Row[], query: Record<string, string>) {
  const { select = '*', limit, ...filters } = query;
  const found = rows.filter((row) =>
    Object.entries(filters).every(([column, filter]) => {
      // Splits at the first dot: eq.class-1 gives the operator eq and the value class-1, and later
      // dots stay in the value. Other operators don't match, which leaves operator undefined and
      // leads to the refusal.
      const [, operator, value] = /^(eq|is)\.(.*)$/s.exec(filter) ?? [];
      if (!operator || !(column in row)) throw new Refusal(400, 'PGRST100', `Cannot filter by ${column}=${filter}`);
      // Both sides are compared as text. That is how is.null works: String(null) is 'null', the
      // same as the value after the dot.
      return String(row[column]) === value;
    }),
  );
  const columns = select === '*' ? null : select.split(',');
  return found
    .slice(0, limit ? Number(limit) : undefined)
    .map((row) => (columns ? Object.fromEntries(columns.map((column) => [column, row[column]])) : row));
}

/** The hosted database, as far as the app calls it. */
export function database(service: Service) {
  const routes = new Hono();
  const parent = (authorization?: string) => signedIn(service.store, authorization).family;

  routes.onError((error, c) => {
    if (v.isValiError(error)) return c.json({ code: '22023', message: error.message, details: null, hint: null }, 400);
    if (!(error instanceof Refusal)) throw error;
    // A 401 becomes PGRST301 whatever its own code, and an unknown child becomes 42501, the code
    // that a row of another family gets below. Other codes pass unchanged.
    const code = error.status === 401 ? 'PGRST301' : error.code === 'child_not_found' ? '42501' : error.code;
    return c.json({ code, message: error.message, details: null, hint: null }, error.status);
  });

  // A family checks its invite before it has signed in.
  routes.post('/rpc/tembari_check_invite', async (c) => {
    const { p_code: code } = v.parse(inviteCall, await c.req.json());
    return c.json(service.store.kept.families.some((family) => family.inviteCode === code));
  });

  // Must be registered after the invite route. Hono tries routes in order, and :name would match
  // that path too and ask for a signed-in parent.
  routes.post('/rpc/:name', async (c) => {
    const name = c.req.param('name');
    // The name comes from the address, so own properties alone count; a name such as toString
    // would otherwise find an inherited function.
    const run = Object.hasOwn(functions, name) ? functions[name] : undefined;
    if (!run) throw new Refusal(404, 'PGRST202', `Could not find the function ${name}`);
    return c.json(run(parent(c.req.header('Authorization')), await c.req.json(), service));
  });

  routes.get('/:table', (c) => {
    const name = c.req.param('table');
    const rows = Object.hasOwn(tables, name) ? tables[name] : undefined;
    if (!rows) throw new Refusal(404, 'PGRST205', `Could not find the table ${name}`);
    return c.json(matching(rows(parent(c.req.header('Authorization'))), c.req.query()));
  });

  routes.post('/tembari_class_selections', async (c) => {
    const family = parent(c.req.header('Authorization'));
    const body: unknown = await c.req.json();
    // With this preference an existing class wins: the rows are still checked for family and
    // child, but change nothing.
    const keepsRows = c.req.header('Prefer')?.includes('resolution=ignore-duplicates');
    // Accepts one row or a list of rows, by wrapping a single row in an array.
    for (const row of v.parse(v.array(classSelection), Array.isArray(body) ? body : [body])) {
      if (row.parent_id !== family.id) throw new Refusal(403, '42501', 'This row belongs to another family.');
      const child = childOf(family, row.child_id);
      if (!keepsRows) child.classLevel = row.class_level;
    }
    return c.body(null, 201);
  });

  return routes;
}
