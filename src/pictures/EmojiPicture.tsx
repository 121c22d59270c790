import { View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { furtherEmoji } from './furtherEmoji';
import { learningObjectSvg } from './learningObjects';

/** An emoji that looks the same on every device, and like the pictures around it. */
export const EmojiPicture = ({ emoji, size }: { emoji: string; size: number }) => (
  <View aria-hidden>
    <SvgXml xml={learningObjectSvg(emoji) ?? furtherEmoji[emoji.replace('\uFE0F', '')] ?? null} width={size} height={size} />
  </View>
);
