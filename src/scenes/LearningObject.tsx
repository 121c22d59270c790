/*
 * Turns the name of one lesson object into something to see and hear. The name is first resolved
 * to a kind; a written kind becomes a text tile, and other kinds become one labelled image in the
 * activity's language. A bundle of shells is built from ten small pictures, drawn by the same
 * component that draws single things. That component carries no label of its own, so its callers
 * have to give one.
 */
import { StyleSheet, View } from 'react-native';
import { SvgXml } from 'react-native-svg';
import { learningObjectSvg } from '../pictures/learningObjects';
import { learningObjectKind } from '../pictures/pictureKinds';
import { AppText } from '../ui/AppText';
import { C, F } from '../ui/theme';
import { ActivityObjectArtwork } from './artwork/ActivityObjectArtwork';
import { hasActivityArtwork } from './artwork/sheets';
import { CIRCLE_PICTURES } from './circlePictures';
import { useLearningLanguage } from './LearningVisual';
import { isWritten, objectName } from './objectNames';

interface ObjectPictureProps {
  /** As `learningObjectKind` gives it. */
  kind: string;
  size: number;
}

/** The drawing alone, for whatever says itself what it shows. */
export function ObjectPicture({ kind, size }: ObjectPictureProps) {
  if (hasActivityArtwork(kind)) return <ActivityObjectArtwork kind={kind} size={size} />;
  // The suffix is dropped only for this lookup, so a counter can share the circle picture of its
  // plain kind. The fallback still gets the full kind.
  const xml = CIRCLE_PICTURES.get(kind.replace('-counter', '')) ?? learningObjectSvg(kind);
  return xml ? <SvgXml xml={xml} width={size} height={size} /> : null;
}

const shells = Array.from({ length: 10 }, (_, place) => place);

/**
 * Cells of 20% by 50% give five in a row and two rows. At size 44 the box is 44 by 22 and each
 * shell is 44 / 5 - 2 = 6.8, which leaves room for the borders.
 */
const ShellBundle = ({ size }: { size: number }) => (
  <View style={[styles.bundle, { width: size, height: size / 2 }]}>
    {shells.map((place) => (
      <View key={place} style={styles.bundled}>
        <ObjectPicture kind="shell" size={size / 5 - 2} />
      </View>
    ))}
  </View>
);

/** One thing of a lesson's picture. */
export function LearningObject({ object, size = 44 }: { object: string; size?: number }) {
  const language = useLearningLanguage();
  const kind = learningObjectKind(object);
  // Returns before the image wrapper, so the characters stay real text. The size is a minimum
  // here, and longer writing widens the tile.
  if (isWritten(kind)) {
    return (
      <View style={[styles.tile, { minWidth: size, minHeight: size }]}>
        <AppText translate={false} style={[styles.tileText, { fontSize: size * 0.62, lineHeight: size * 0.8 }]}>
          {kind}
        </AppText>
      </View>
    );
  }
  const bundle = kind === 'shell-bundle';
  const bundleName = language === 'hi' ? 'दस सीपियाँ, पाँच की दो पंक्तियाँ' : 'Ten shells in two rows of five';
  return (
    <View accessible role="img" aria-label={bundle ? bundleName : objectName(kind, language)}>
      {bundle ? <ShellBundle size={size} /> : <ObjectPicture kind={kind} size={size} />}
    </View>
  );
}

const styles = StyleSheet.create({
  tile: { padding: 5, borderRadius: 12, alignItems: 'center', justifyContent: 'center', backgroundColor: C.paper },
  tileText: { fontFamily: F.strong, color: C.ink },
  bundle: { flexDirection: 'row', flexWrap: 'wrap', overflow: 'hidden', borderWidth: 1, borderColor: '#D9B98C', borderRadius: 6, backgroundColor: '#FFF6E2' },
  bundled: { width: '20%', height: '50%', alignItems: 'center', justifyContent: 'center', borderWidth: StyleSheet.hairlineWidth, borderColor: '#E9D6B4' },
});
