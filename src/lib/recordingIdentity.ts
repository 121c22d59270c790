/** How services name a recording and its bytes. */
import * as v from 'valibot';

export const digest = v.pipe(v.string(), v.regex(/^[0-9a-f]{64}$/));
export const recordingId = v.pipe(v.string(), v.regex(/^[0-9a-f]{8}(-[0-9a-f]{4}){3}-[0-9a-f]{12}$/));
/** Whatever else a service calls them. */
export const boundedText = v.pipe(v.string(), v.regex(/^[^\u0000-\u001f\u007f]{1,240}$/));
