import { useState } from 'react';
import type { ImageState } from '../../content/visualPart';
import { createWeeklyImageReadiness } from './questionPictures';

/** Whether the child can see all pictures of the question that the scope names. */
export function useImageReadiness(scope: string, required: readonly string[]) {
  const [pictures, follow] = useState(() => createWeeklyImageReadiness(scope, required));
  if (pictures.scope !== scope) follow(createWeeklyImageReadiness(scope, required));
  // What the pictures report changes `pictures` in place, and no render would notice that.
  const [heard, setHeard] = useState({ scope: '', ready: false, failed: false });
  const { ready, failed } = heard.scope === scope ? heard : { ready: pictures.ready(), failed: pictures.failed() };
  return {
    ready,
    failed,
    report(slot: string, state: ImageState) {
      if (pictures.report(slot, state)) setHeard({ scope, ready: pictures.ready(), failed: pictures.failed() });
    },
  };
}
