/** Things of one kind. They are named by a word, an emoji, a shape sign or what they say: “apple”, “⭐”, “■”, “12”. */
export interface ObjectGroup {
  object: string;
  count: number;
  label?: string;
}

interface Panel {
  objects: readonly string[];
  caption?: string;
}

/** What an illustration is about, for whoever compares questions. Nothing draws it. */
interface IllustrationFacts {
  initial?: number;
  removed?: number;
  remaining?: number;
  object?: string;
  distinctUnits?: number;
  sameStart?: true;
}

/** What a picture of a lesson shows. */
export type LearningScene = { caption?: string } & (
  | { kind: 'groups'; groups: readonly ObjectGroup[]; /** Even a thing that is alone keeps the size of things that are counted. */ uniformUnits?: true }
  | { kind: 'growing-groups'; groups: readonly ObjectGroup[] }
  | { kind: 'join-tens'; groups: readonly ObjectGroup[] }
  | { kind: 'pattern'; /** “?” stands for the gap. */ sequence: readonly string[] }
  | { kind: 'panels'; panels: readonly Panel[] }
  | { kind: 'fingers'; initial?: number; planted?: number }
  | { kind: 'plant'; initial?: number; planted?: number }
  | { kind: 'take-away'; object?: string; initial?: number; /** How many may leave. */ planted?: number; from?: string; to?: string }
  | { kind: 'lend-packs'; packs?: number; take?: number; perPack?: number; loose?: number }
  | { kind: 'share'; object?: string; total?: number; friends?: number }
  | ({ kind: 'illustration'; xml?: string; label?: string } & IllustrationFacts)
);

export type SceneOf<Kind extends LearningScene['kind']> = Extract<LearningScene, { kind: Kind }>;

/**
 * The pictures of one question. Where there are any, they take the place of all that it shows otherwise.
 * The service compares these records member by member: what is left out stays out, and null is something else.
 */
export interface QuestionScenes {
  scene?: LearningScene | null;
  /** In the order of the answers; null for one that is told by its text alone. */
  choices?: readonly (LearningScene | null)[];
}

/** One step of what is tried away from the screen. */
export interface AwayStep {
  scene: SceneOf<'panels' | 'groups' | 'pattern' | 'share' | 'take-away'>;
  caption: string;
}

/** The pictures of a whole activity. */
export interface ActivityScenes {
  teaching: LearningScene;
  /** One for each question; undefined leaves it to the question’s own picture line. */
  questions: readonly (QuestionScenes | undefined)[];
  away: readonly AwayStep[];
}
