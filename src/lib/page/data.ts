import { scriptJson } from './json';

declare global {
  interface Window {
    pageData?: unknown;
  }
}

/** The text of a page with what it is to show; its scripts read it back with `pageData`. */
export const withPageData = (page: string, data: unknown) =>
  page.replace(/<head[^>]*>/i, (head) => `${head}<script>window.pageData=${scriptJson(data)}</script>`);

export const pageData = <Data>() => window.pageData as Data;
