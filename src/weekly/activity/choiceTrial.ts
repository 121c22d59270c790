/** One try at a question: pick, check, look again. */
export interface ChoiceTrialState {
  candidate: number | null;
  submitted: number | null;
  /**
   * Set by the first submit and kept through every retry; a reset clears it.
   */
  firstResponse: number | null;
  responseCount: number;
}

export type ChoiceTrialAction = { type: 'reset' | 'submit' | 'retry' } | { type: 'select'; index: number };

export const emptyChoiceTrial = (): ChoiceTrialState => ({ candidate: null, submitted: null, firstResponse: null, responseCount: 0 });

/** The very same state comes back when an action changes nothing. */
export function choiceTrial(state: ChoiceTrialState, action: ChoiceTrialAction, choices: number): ChoiceTrialState {
  const { candidate, submitted, firstResponse, responseCount } = state;
  switch (action.type) {
    case 'reset':
      return emptyChoiceTrial();
    case 'select':
      // A submitted trial is locked, so another choice needs a retry first. With 3 choices the
      // indexes 0 to 2 pass, while 3, -1 and 1.5 return the old state.
      return submitted === null && Number.isInteger(action.index) && action.index >= 0 && action.index < choices ? { ...state, candidate: action.index } : state;
    case 'submit':
      // `??` and not `||`, since 0 is a real first choice that a later answer must not replace.
      return submitted === null && candidate !== null ? { ...state, submitted: candidate, firstResponse: firstResponse ?? candidate, responseCount: responseCount + 1 } : state;
    case 'retry':
      return submitted === null ? state : { ...state, candidate: null, submitted: null };
  }
}
