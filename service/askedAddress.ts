import type { Context } from 'hono';

/** The address that was called, as the caller knows it: a tunnel that lends this service an https address says so. */
export function askedAddress(c: Context) {
  const address = new URL(c.req.url);
  if (c.req.header('X-Forwarded-Proto') === 'https') address.protocol = 'https:';
  return address;
}
