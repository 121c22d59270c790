/*
 * Shows a story, a notice or a set of counted cards, with the claims about it underneath. Stories
 * and notices bring their own text, which is looked up in Hindi by step and falls back to English.
 * The card family has no text and gets a drawing built from its numbers instead. Claims are
 * translated by their English wording in the same way.
 */
import { StyleSheet, View } from 'react-native';
import { inks } from '../../pictures/palette';
import { box, line, path } from '../../pictures/shapes';
import { AppText } from '../../ui/AppText';
import { C, s } from '../../ui/theme';
import { useFlat } from '../../ui/useFlat';
import { bead, beadTones } from '../drawing/marks';
import { Sketch } from '../drawing/Sketch';
import { words } from '../drawing/words';
import { starPath } from '../pictures/objects/star';
import type { Drawn } from './drawn';
import { panel } from './panel';
import { hindiClaims, hindiSources } from './sourceTexts';
import { noticeSheet, storyPictures } from './storyArt';

/** Closed, so that nobody counts it along. */
const cardBox = `<g transform="rotate(8 270 50)">${box(236, 16, 60, 76, 8, inks.violet[2]) + box(236, 16, 54, 72, 8, inks.violet[1]) + path(starPath(263, 52, 19), inks.honey[1]) + line('M246 28H280', inks.violet[0], 4)}</g>`;

/**
 * The middle number of the groups is skipped. The group size goes only into the caption; the dots
 * themselves are not split into groups.
 */
function cardDots([total, , size]: readonly [number, number, number], say: Drawn<'check-ai-claim'>['say']) {
  // Ten dots fill a row, 14 apart, and rows are 16 apart: place 12 lands at x 54, y 44. Five rows
  // stay clear of the caption at y 115, but a sixth would sit at y 108.
  const dots = Array.from({ length: total }, (_, place) => bead(26 + 14 * (place % 10), 28 + 16 * Math.floor(place / 10), 5, beadTones.violet));
  return dots.join('') + cardBox + words(180, 115, say(`${total} cards · groups of ${size}`, `${total} कार्ड · ${size} के समूह`));
}

interface TextPicturesProps extends Drawn<'story-evidence' | 'source-check' | 'check-ai-claim'> {
  /** Of a story, only its words. */
  small: boolean;
}

/** Something to read, and claims to hold against it. */
export function TextPictures({ scene, small, say }: TextPicturesProps) {
  const { stepId, claims } = scene;
  // The family test also narrows the type, since sourceText is read only for the other two
  // families. An empty text leaves out its whole frame further down.
  const text = scene.family === 'check-ai-claim' ? '' : say(scene.sourceText, hindiSources[stepId] ?? scene.sourceText);
  // Steps ending in S01 or S02 have their own story picture, and all other endings share S03.
  const ending = stepId.slice(-3);
  // The words below it are what the questions are about.
  const height = useFlat() ? 64 : undefined;
  // Small drops the story picture but keeps the notice sheet. Claims serve as React keys and as
  // keys into hindiClaims, so they must differ within a scene, and rewording one in English loses
  // its Hindi unless the table changes too.
  return (
    <View style={styles.column}>
      {scene.family === 'story-evidence' && !small && (
        <Sketch
          art={storyPictures[ending === 'S01' || ending === 'S02' ? ending : 'S03']}
          high={150}
          height={height}
          label={say('Story objects only; the picture adds no unstated facts.', 'कहानी की बताई चीज़ों का चित्र; न बताए तथ्य नहीं जोड़े गए।')}
        />
      )}
      {scene.family === 'source-check' && (
        <Sketch
          art={noticeSheet}
          high={130}
          height={height}
          label={say('Fictional practice notice sheet; use the notice text below.', 'काल्पनिक अभ्यास-सूचना का कागज़; नीचे असली सूचना का पाठ पढ़ें।')}
        />
      )}
      {text !== '' && (
        <View style={[styles.source, small && styles.tight]}>
          <AppText translate={false} style={s.body}>
            {text}
          </AppText>
        </View>
      )}
      {scene.family === 'check-ai-claim' && (
        <View style={panel}>
          <Sketch art={cardDots(scene.groups, say)} high={125} />
        </View>
      )}
      {claims.length > 0 && (
        <View style={styles.claims}>
          {claims.map((claim) => (
            <View key={claim} style={styles.claim}>
              <AppText translate={false} style={s.body}>
                {say(claim, hindiClaims[claim] ?? claim)}
              </AppText>
            </View>
          ))}
        </View>
      )}
    </View>
  );
}

/**
 * In tight, paddingVertical overrides only the top and bottom of the padding in source; the sides
 * stay at 14.
 */
const styles = StyleSheet.create({
  column: { gap: 12 },
  source: { padding: 14, borderRadius: 16, backgroundColor: C.paper },
  tight: { paddingVertical: 6 },
  /** Short ones share a row, so that the text above them stays in sight. */
  claims: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  claim: { flexGrow: 1, maxWidth: '100%', paddingVertical: 10, paddingHorizontal: 14, borderRadius: 16, backgroundColor: C.blue },
});
