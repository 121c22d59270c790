import { View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { EmojiPicture } from '../../pictures/EmojiPicture';
import { pictureSvg } from '../../pictures/objects/pictureSvg';

/** A lesson's picture. The ant of the English journey is somebody, so she has a face. */
export const JourneyPicture = ({ emoji, size }: { emoji: string; size: number }) =>
  emoji === '🐜' ? (
    <View aria-hidden>
      <SvgXml xml={pictureSvg('ant')} width={size} height={size} />
    </View>
  ) : (
    <EmojiPicture emoji={emoji} size={size} />
  );
