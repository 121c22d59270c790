import { Share } from 'react-native';

/** Where the text went; a parent who closes the sheet without sending has still seen it. */
export type Shared = 'sheet' | 'clipboard';

export async function shareText(text: string): Promise<Shared> {
  await Share.share({ message: text });
  return 'sheet';
}
