/** One parent's workshop: the story on the table, the family's library, and one thing at a time that the service is asked for. */
import { errorSentence } from '../../lib/errorSentence';
import { createState } from '../../lib/state';
import { removeDownload } from '../../storage/storyDownloads';
import { loadStoryDraft, saveStoryDraft } from '../../storage/storyDraft';
import { storyStorageId } from '../library';
import { blankStoryDraft, isBlank, matchesSavedStory, parseStoryDraft, type FamilyStoryDraft, type SavedStory, type StoryCharacter } from './familyStoryDraft';
import {
  deleteFamilyStory,
  generateStoryDraft,
  listStudioStories,
  publicationStatus,
  publishFamilyStory,
  saveFamilyStory,
  suggestStoryPresentation,
  unpublishFamilyStory,
  type StoryPublication,
} from './studioClient';
import { studioNews, type Words } from './studioWords';

export type Task = 'load' | 'write' | 'suggest' | 'save' | 'share' | 'delete';

export interface StudioState {
  draft: FamilyStoryDraft | null;
  /** The device still looks for the draft that was left on it. */
  draftLoading: boolean;
  /** Null until the service has told its first page. */
  library: { stories: readonly SavedStory[]; hasMore: boolean } | null;
  /** What the service is being asked for, one thing at a time. */
  task: Task | null;
  notice: Words | null;
  error: Words | null;
  /** The parent has read this very story: for the own child, and for all children. */
  reviewedForChild: boolean;
  reviewedForAll: boolean;
  publication: StoryPublication | null;
  /** Rises with every story that is put on the table. */
  opened: number;
}

const unreviewed = { reviewedForChild: false, reviewedForAll: false };

const savedCounterpart = ({ draft, library }: StudioState) => library?.stories.find(({ id }) => id === draft?.id);
export const isExactlySaved = (state: StudioState) => matchesSavedStory(state.draft, savedCounterpart(state));

function sentenceOf(error: unknown, otherwise: Words): Words {
  const own = errorSentence(error, '');
  return own ? [own] : otherwise;
}

export function createStudio(owner: string) {
  const { current, change, subscribe } = createState<StudioState>({
    draft: null,
    draftLoading: true,
    library: null,
    task: null,
    notice: null,
    error: null,
    ...unreviewed,
    publication: null,
    opened: 0,
  });
  let visited = false;
  let running: AbortController | null = null;
  /** The story whose public edition was asked for during this visit. */
  let askedFor: string | null = null;
  /** Sent to be saved, and never answered for. */
  let unanswered: FamilyStoryDraft | null = null;

  /** The device follows each change. It is written by changes alone, so a draft that could not be read stays where it is. */
  function putDown(draft: FamilyStoryDraft | null, rest: Partial<StudioState> = {}) {
    change({ ...rest, ...unreviewed, draft });
    saveStoryDraft(owner, draft).catch(() => {
      if (visited) change({ error: studioNews.draftNotKept });
    });
  }

  async function ask<Reply>(
    task: Task,
    call: (signal: AbortSignal) => Promise<Reply>,
    done: (reply: Reply) => void,
    otherwise: Words = studioNews.failed,
  ) {
    if (!visited || running) return;
    const own = new AbortController();
    running = own;
    change({ task, error: null });
    let settle: () => void;
    try {
      const reply = await call(own.signal);
      settle = () => done(reply);
    } catch (error) {
      settle = () => change({ error: sentenceOf(error, otherwise) });
    }
    // Whoever has left wants to hear nothing of it.
    if (running !== own) return;
    running = null;
    change({ task: null });
    settle();
  }

  const operate: typeof ask = (task, call, done) => {
    if (visited && !running) change({ notice: null });
    return ask(task, call, done);
  };

  const load = (offset: number) =>
    ask(
      'load',
      (signal) => listStudioStories(offset, signal),
      ({ stories, hasMore }) => {
        const before = offset > 0 ? (current().library?.stories ?? []) : [];
        const known = new Set(before.map(({ id }) => id));
        change({ library: { stories: [...before, ...stories.filter(({ id }) => !known.has(id))], hasMore } });
        askPublication();
      },
      studioNews.libraryFailed,
    );

  /** A draft that waited on the device doesn't know whether its story is public. */
  function askPublication() {
    const { draft, library } = current();
    if (!draft?.updated_at || !library || askedFor === draft.id) return;
    void ask(
      'load',
      (signal) => publicationStatus(draft.id, signal),
      ({ publication }) => {
        askedFor = draft.id;
        change({ publication });
      },
    );
  }

  /** A story whose answer got lost may be a newer version by now: a change of it counts from there. */
  async function save(draft: FamilyStoryDraft, signal: AbortSignal) {
    const sent = unanswered?.id === draft.id ? unanswered : null;
    const kept = sent && (await listStudioStories(0, signal)).stories.find(({ id }) => id === draft.id);
    const newer = kept && matchesSavedStory({ ...sent, updated_at: kept.updated_at }, kept);
    unanswered = draft;
    const saved = await saveFamilyStory(newer ? { ...draft, updated_at: kept.updated_at } : draft, signal);
    unanswered = null;
    return saved;
  }

  /** The answer may get lost after the story was published or withdrawn: then the service is asked how things stand. */
  async function share(id: string, wanted: boolean, answer: Promise<{ publication: StoryPublication | null }>, signal: AbortSignal) {
    try {
      return await answer;
    } catch (error) {
      askedFor = null;
      const found = await publicationStatus(id, signal).catch(() => null);
      if (found && (found.publication?.published ?? false) === wanted) return found;
      throw error;
    }
  }

  function edit(part: Partial<FamilyStoryDraft>) {
    const { draft } = current();
    if (draft && !running) putDown({ ...draft, ...part }, { notice: null });
  }

  return {
    current,
    subscribe,

    /** Brings back the draft that was left here. */
    async restore() {
      let found: Partial<StudioState>;
      try {
        const stored = await loadStoryDraft(owner);
        found = { draft: stored === null ? null : parseStoryDraft(stored) };
      } catch {
        found = { error: studioNews.draftLost };
      }
      if (!current().draftLoading) return;
      change({ ...found, draftLoading: false });
      askPublication();
    },

    /** The parent looks at the studio; the answer ends that, and whatever was still asked for. */
    visit() {
      visited = true;
      askedFor = null;
      void load(0);
      return () => {
        visited = false;
        running?.abort();
        running = null;
        change({ task: null });
      };
    },

    refresh: () => void load(0),
    more: () => void load(current().library?.stories.length ?? 0),

    open(story: FamilyStoryDraft = blankStoryDraft()) {
      if (!visited || running || current().draftLoading) return;
      askedFor = null;
      putDown(story, { publication: null, error: null, notice: null, opened: current().opened + 1 });
      askPublication();
    },

    edit,
    removeCharacter: (place: number) => edit({ cast: current().draft?.cast.filter((_, index) => index !== place) }),
    editCharacter(place: number, part: Partial<StoryCharacter>) {
      edit({ cast: current().draft?.cast.map((one, index) => (index === place ? { ...one, ...part } : one)) });
    },

    write() {
      const { draft } = current();
      if (draft) void operate('write', (signal) => generateStoryDraft(draft, signal), (written) => putDown(written));
    },

    suggest() {
      const { draft } = current();
      if (draft) void operate('suggest', (signal) => suggestStoryPresentation(draft, signal), (suggested) => putDown(suggested));
    },

    review(forWhom: 'reviewedForChild' | 'reviewedForAll') {
      const state = current();
      if (!visited || running || (forWhom === 'reviewedForAll' && !isExactlySaved(state))) return;
      change({ [forWhom]: !state[forWhom] });
    },

    save() {
      const { draft, reviewedForChild } = current();
      if (!draft || !reviewedForChild) return;
      void operate(
        'save',
        (signal) => save(draft, signal),
        (saved) => {
          const { library } = current();
          const others = library?.stories.filter(({ id }) => id !== saved.id) ?? [];
          putDown(saved, { library: { stories: [saved, ...others], hasMore: library?.hasMore ?? false }, notice: studioNews.saved });
        },
      );
    },

    /** A way on when the saved story can no longer be changed: the next save makes another one. */
    keepAsNew() {
      const { draft } = current();
      if (draft && !running) putDown({ ...draft, id: blankStoryDraft().id, updated_at: undefined }, { publication: null, error: null });
    },

    publish() {
      const state = current();
      if (!state.draft || !state.reviewedForAll || !isExactlySaved(state)) return;
      const { draft } = state;
      void operate(
        'share',
        (signal) => share(draft.id, true, publishFamilyStory(draft, savedCounterpart(state), signal), signal),
        ({ publication }) => change({ publication, reviewedForAll: false, notice: studioNews.published }),
      );
    },

    unpublish() {
      const { draft, publication } = current();
      if (!draft || !publication) return;
      void operate(
        'share',
        (signal) => share(draft.id, false, unpublishFamilyStory(draft.id, signal).then(() => ({ publication: null })), signal),
        () => change({ publication: null, notice: studioNews.madePrivate }),
      );
    },

    delete: (id: string) =>
      operate(
        'delete',
        (signal) => deleteFamilyStory(id, signal),
        () => {
          const { draft, library } = current();
          const left = library && { ...library, stories: library.stories.filter((story) => story.id !== id) };
          if (draft?.id === id) putDown(null, { publication: null });
          change({ library: left, notice: studioNews.deleted });
          removeDownload(owner, storyStorageId({ id, narrationKind: 'family' })).catch(() => {
            if (visited) change({ error: studioNews.copyLeft });
          });
        },
      ),
  };
}

export type Studio = ReturnType<typeof createStudio>;

/** A text that is long enough to be given a name. */
export const canBeNamed = ({ text }: FamilyStoryDraft) => text.trim().length >= 30;
export const canBeSaved = ({ title, text }: FamilyStoryDraft) => !isBlank(title) && !isBlank(text);
