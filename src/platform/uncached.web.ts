/** A browser heeds the request's own `cache`, and would have to ask other services for leave to send a header. */
export const uncached: Record<string, string> = {};
