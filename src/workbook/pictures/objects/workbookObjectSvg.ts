import { learningObjectSvg } from '../../../pictures/learningObjects';

const sameAs: Readonly<Record<string, string>> = { bear: 'toy', seat: 'chair' };

/** A thing of the workbook as a whole SVG text, to be shown alone or set into a larger drawing. */
export function workbookObjectSvg(kind: string, color?: string): string {
  const drawn = color ? null : learningObjectSvg(sameAs[kind] ?? kind);
  return drawn ?? `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 100 100"><circle cx="50" cy="50" r="36" fill="${color ?? '#D1BE9C'}"/></svg>`;
}
