/*
 * Starts the page server on PORT, or on 8091 without one, and prints its addresses.
 */
import { servePages } from './server';

(await servePages(Number(process.env.PORT ?? 8091))).printUrls();
