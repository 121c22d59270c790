/** Console lines about requests; never a body, a token or anything about a family. */

const categories: Readonly<Record<string, string>> = { '/api/account/login': 'login', '/api/learning/web-config': 'config' };
/**
 * Any other type is logged as "other", so the header's own text stays out of the console.
 */
const contentTypes = ['application/json', 'application/problem+json', 'text/html', 'text/plain', 'application/octet-stream'];

/**
 * The content type loses its parameters first: "Application/JSON; charset=utf-8" is logged as
 * application/json. A path with a query matches no category and becomes "other".
 */
export function logFailedReply(path: string, reply: Response, jsonParsed: boolean) {
  const type = reply.headers.get('content-type')?.split(';')[0]?.trim().toLowerCase();
  console.warn('[Tembari request failed]', {
    category: categories[path] ?? 'other',
    status: Number.isInteger(reply.status) ? reply.status : 0,
    contentType: type === undefined ? 'missing' : contentTypes.includes(type) ? type : 'other',
    jsonParsed,
  });
}

export const logVoiceRequest = (route: string, authMs: number, requestMs: number) =>
  console.info('[Tembari voice request]', JSON.stringify({ route, authMs, requestMs }));
