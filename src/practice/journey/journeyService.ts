/** The daily language journey is judged and kept by the service; the device never holds an answer. */
import { ApiError } from '../../api/ApiError';
import { authorizedRequest, publicRequest } from '../../api/client';
import type { JourneyLanguage } from '../../content/journey/lesson';
import { validateJourneyCatalog, validateJourneyState } from './journeyRecords';

export function journeyTimeZone() {
  try {
    return new Intl.DateTimeFormat().resolvedOptions().timeZone || 'Asia/Kolkata';
  } catch {
    return 'Asia/Kolkata';
  }
}

const childRoute = (child: string, language: JourneyLanguage) => `/api/learning/languages/children/${encodeURIComponent(child)}?language=${language}`;

export async function loadLanguageJourney(child: string, language: JourneyLanguage, signal: AbortSignal) {
  const [catalog, state] = await Promise.all([
    publicRequest(`/api/learning/languages/catalog?language=${language}`, { signal }),
    authorizedRequest(`${childRoute(child, language)}&timezone=${encodeURIComponent(journeyTimeZone())}`, { signal }),
  ]);
  return { lessons: validateJourneyCatalog(catalog, language), state: validateJourneyState(state, language) };
}

/** An option's place, the places of the tiles in their order, or with whom the child has tried. */
export type JourneyAnswer = number | readonly number[] | 'together' | 'myself';

interface JourneyAction {
  child: string;
  language: JourneyLanguage;
  action: 'start' | 'answer';
  lesson: number;
  step?: number;
  answer?: JourneyAnswer | null;
  signal: AbortSignal;
}

/** An answer counts only once the service has judged it, and a right one only once it is kept as well. */
export async function actLanguageJourney({ child, language, action, lesson, step = 0, answer = null, signal }: JourneyAction) {
  const json = { action, lesson, step, answer, timezone: journeyTimeZone() };
  const state = validateJourneyState(await authorizedRequest(childRoute(child, language), { method: 'POST', json, signal }), language);
  if (action === 'start') return state;

  const { correct, review, admin_preview, saved, lessons } = state;
  if (typeof correct !== 'boolean') {
    throw new ApiError('The answer could not be confirmed. Reload your journey to check saved progress.');
  }
  const isKept = saved !== false && (lessons[lesson]?.step ?? 0) > step;
  if (correct && !review && !admin_preview && !isKept) {
    throw new ApiError('The answer was checked, but saved progress could not be confirmed. Reload your journey.');
  }
  return state;
}
