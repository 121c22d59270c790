import type { Shared } from './share';

export type { Shared } from './share';

export async function shareText(text: string): Promise<Shared> {
  // Many browsers have no share sheet, whatever the types say.
  if (!('share' in navigator)) {
    await (navigator as Navigator).clipboard.writeText(text);
    return 'clipboard';
  }
  try {
    await navigator.share({ text });
  } catch (error) {
    if (!(error instanceof DOMException && error.name === 'AbortError')) throw error;
  }
  return 'sheet';
}
