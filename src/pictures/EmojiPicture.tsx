import { View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { learningObjectSvg } from './learningObjects';

const drawing = (body: string) => `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 36 36" stroke-linecap="round" stroke-linejoin="round">${body}</svg>`;

/** What lessons never show, so that their library has no picture of it. */
const others: Readonly<Record<string, string>> = {
  '⏰': drawing(
    '<path fill="none" stroke="#A5435C" stroke-width="3.4" d="M10 29.5L7.5 33M26 29.5L28.5 33"/><path fill="#DC7088" d="M3.6 12.6A6.4 6.4 0 0 1 12.6 3.6ZM32.4 12.6A6.4 6.4 0 0 0 23.4 3.6Z"/>' +
      '<circle cx="18" cy="19" r="14" fill="#DC7088"/><path fill="#A5435C" d="M27 8.3A14 14 0 0 1 18 33C27 29 31 18 27 8.3Z"/><circle cx="18" cy="19" r="10.5" fill="#FFFDF8"/><path fill="none" stroke="#2E2A3B" stroke-width="2.4" d="M18 12.5V19L22.5 21.5"/>',
  ),
  '🗣': drawing(
    '<path fill="#3A7CAA" d="M3 35C3 29 5 27.5 5 24C2.5 21 2 17.5 2.5 14C3.5 7.5 8.5 4 14 4C20.5 4 24.5 8.5 24.5 14.5C24.5 16 26.5 18.5 27 20C27.3 21 26.6 21.5 25.2 21.7L25.4 23.5L21.5 24.5L25 26.5C24.8 29 23.5 30 21 30H17.5V35Z"/>' +
      '<path fill="#6BAFD8" d="M3.4 33C3.8 28.5 5 27.5 5 24C2.5 21 2 17.5 2.5 14C3.5 7.5 8.5 4 14 4C17 4 19.5 5 21.3 6.6C12 6 7 12 9.5 20C11 25 9 30 8.5 35H3.2Z"/>' +
      '<path fill="none" stroke="#EBA234" stroke-width="2.6" d="M29 22L33.5 19.5M29.5 25.5H34.5M29 29L33 31.5"/>',
  ),
};

/** An emoji that looks the same on every device, and like the pictures around it. */
export const EmojiPicture = ({ emoji, size }: { emoji: string; size: number }) => (
  <View aria-hidden>
    <SvgXml xml={learningObjectSvg(emoji) ?? others[emoji.replace('\uFE0F', '')] ?? null} width={size} height={size} />
  </View>
);
