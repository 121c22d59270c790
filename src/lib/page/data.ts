import { scriptJson } from './json';

declare global {
  interface Window {
    pageData?: unknown;
  }
}

/**
 * The text of a page with what it is to show; its scripts read it back with `pageData`. Data can come in several parts: a
 * world's own sounds from its document, the language and whether it is muted from the screen that shows it.
 */
export const withPageData = (page: string, data: object) =>
  page.replace(/<head[^>]*>/i, (head) => `${head}<script>window.pageData=Object.assign(window.pageData||{},${scriptJson(data)})</script>`);

export const pageData = <Data>() => window.pageData as Data;
