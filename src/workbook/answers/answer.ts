/** What a child hands in for a step, and what is made of it. Each kind of step fills and reads its own fields. */
export interface WorkbookAnswer {
  /** The plant part pointed at, or “not-sure”. */
  part?: string;
  /** The drawn way of the water, in the plant picture's 360 by 360 units. */
  path?: readonly { x: number; y: number }[];
  /** Plant parts pointed at in place of a drawing. */
  pointSequence?: readonly string[];
  order?: readonly string[];
  /** The mat of each toy, 0 or 1. */
  allocation?: readonly number[];
  /** The place of each toy; −1 for none. */
  pairing?: readonly number[];
  values?: Readonly<Record<string, readonly string[]>>;
  /** The child has looked at the opened sheet. */
  opened?: boolean;
  observation?: 'picture' | 'real';
  observed?: boolean;
  /** Set by the screen, never by the child. */
  parentConfirmed?: boolean;
}

export type ComponentResult = 'target' | 'not_yet' | 'uncertain';

export interface WorkbookComponentResult {
  id: string;
  result: ComponentResult;
  unscored?: true;
}

export interface WorkbookInterpretation {
  /** “unobserved”: the child looked and did not see it. */
  result: ComponentResult | 'unobserved';
  mode: 'tap' | 'point' | 'draw';
  unscored: boolean;
  parentReported: boolean;
  components: readonly WorkbookComponentResult[];
}
