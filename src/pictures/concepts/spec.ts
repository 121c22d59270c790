interface FractionRow {
  parts: number;
  shaded: number;
  label?: string;
  color?: string;
}

/** A teaching idea, as a lesson describes it. Each kind reads what it needs, and has its own words for the rest. */
export interface ConceptPictureSpec {
  kind?: string;
  label?: string;
  /** How many things each group holds. */
  groups?: readonly number[];
  count?: number;
  object?: string;
  groupColors?: readonly string[];
  labels?: readonly string[];
  /** Bars of a fraction, or how many rows a grid has. */
  rows?: readonly FractionRow[] | number;
  cols?: number;
  parts?: number;
  shaded?: number;
  caption?: string;
  /** 1 shows the larger form. */
  state?: number;
  feature?: string;
  shapes?: readonly string[];
  shape?: string;
  position?: string;
  length?: number;
  width?: number;
  names?: readonly string[];
  counts?: readonly number[];
  objects?: readonly string[];
  key?: string | number;
  values?: readonly string[];
  items?: readonly string[];
  word?: string;
  sound?: string;
  lines?: readonly string[];
  text?: string;
  /** How the lines of a leaf run: “branching” or “parallel”. */
  pattern?: string;
  animals?: readonly string[];
  animal?: string;
  pushLabel?: string;
  /** The two ends of a way on a map, how long it is, and what the map’s units mean. */
  start?: string;
  end?: string;
  distance?: string;
  scale?: string;
}

export interface ConceptPictureOptions {
  animated?: boolean;
  /** Marks what a lesson may point at. */
  teaching?: boolean;
  /** The picture belongs to a question, so its words tell what is seen and never the answer. */
  assessment?: boolean;
}

/** What the kinds need to know about the picture that they are part of. */
export interface Drawing {
  spec: ConceptPictureSpec;
  asked: boolean;
  hindi: boolean;
  animated: boolean;
  /** Marks a part that is drawn with its own target. */
  target: (name: string) => string;
}

export interface Drawn {
  body: string;
  width?: number;
  height?: number;
  /** How wide the picture must at least be shown. */
  required?: number;
}
