import type { ContentfulStatusCode } from 'hono/utils/http-status';

/** Why a call is refused. Each part of the service words it in the form its callers read. */
export class Refusal extends Error {
  constructor(
    readonly status: ContentfulStatusCode,
    readonly code: string,
    message: string = code,
  ) {
    super(message);
  }
}
