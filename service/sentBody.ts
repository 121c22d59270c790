/** What a call may bring with it, whatever route it is for. */
import { bodyLimit } from 'hono/body-limit';

/** The longest is a child's recording. The rest of a longer one is never read, so its connection is of no more use. */
export const limitBodies = bodyLimit({ maxSize: 2_000_000, onError: (c) => c.json({ code: 'too_large' }, 413, { Connection: 'close' }) });

const deepest = 20;
const isDeeper = (value: unknown, levels: number): boolean =>
  typeof value === 'object' && value !== null && (levels === 0 || Object.values(value).some((inner) => isDeeper(inner, levels - 1)));

const longestInLog = 50_000;

/**
 * The body as the log tells it. A deeply nested one can be read but never written again: whatever kept it would stop every
 * later save.
 */
export async function sentBody(request: Request): Promise<unknown> {
  if (!request.body) return null;
  const bytes = await request.clone().arrayBuffer();
  const type = request.headers.get('Content-Type') ?? '';
  const text = new TextDecoder().decode(bytes);
  let body: unknown;
  try {
    // Routes read it in this way, too, whatever it says of its type.
    body = JSON.parse(text);
  } catch {
    body = /json|text|urlencoded/.test(type) ? text : undefined;
  }
  if (isDeeper(body, deepest)) throw new SyntaxError('This is nested too deeply.');
  return body === undefined || bytes.byteLength > longestInLog ? `${type}, ${bytes.byteLength} bytes` : body;
}
