import { View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { activityScenes } from '../../../generated/media/activityScenes';
import { kindnessText } from './mannerScenes';

/** For a kind habit without a scene of its own. */
export const KindnessPicture = ({ language }: { language: 'en' | 'hi' }) => (
  <View accessible role="img" aria-label={kindnessText[language]}>
    <View aria-hidden>
      <SvgXml xml={activityScenes.kindness!} width="100%" height={210} />
    </View>
  </View>
);
