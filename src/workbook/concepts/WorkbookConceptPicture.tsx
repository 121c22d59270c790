/*
 * Picks the picture for a workbook scene and wraps it in one labelled image. Families with a fixed
 * drawing are asked for first through framedArt; a null answer passes the scene on to the
 * component for its family. The language becomes both the label and the say function that the
 * pictures use for their words.
 */
import { StyleSheet, View } from 'react-native';
import type { WorkbookScene } from '../../content/workbook/scenes';
import { workbookDescription } from '../../content/workbook/specs';
import { Sketch } from '../drawing/Sketch';
import { sayIn } from '../drawing/words';
import { BridgePictures } from './BridgePictures';
import { framedArt } from './framedArt';
import { PackTables } from './PackTables';
import { panel } from './panel';
import { PlantPictures } from './PlantPictures';
import { TextPictures } from './TextPictures';
import { ClosedThings, InstructionPicture, ThingCards } from './ThingCards';

interface WorkbookConceptPictureProps {
  scene: WorkbookScene;
  /** There is room only for what the question can't do without. */
  small?: boolean;
  /** A lesson is being spoken: the water moves along with it. */
  teaching?: boolean;
  /**
   * Counts only while teaching is set; otherwise the plant picture receives null and this value is
   * ignored.
   */
  mediaPositionMs?: number;
  language?: string;
  /** Still pictures in place of motion. */
  teachingFrame?: 0 | 1 | 2;
}

/** What a step is about, above whoever speaks. */
export function WorkbookConceptPicture({ scene, small = false, teaching = false, mediaPositionMs = 0, language = 'en', teachingFrame: still }: WorkbookConceptPictureProps) {
  const label = workbookDescription(scene, language);
  // Shared by the drawings and the components. still remains undefined unless a frame is asked
  // for, and 0 is a real frame.
  const rest = { still, say: sayIn(language) };

  function body() {
    const art = framedArt(scene, rest);
    // Only null means that there is no fixed drawing, so an empty string still gets its panel.
    if (art !== null) {
      return (
        <View style={styles.panel}>
          <Sketch art={art} high={280} label={label} />
        </View>
      );
    }
    // The switch narrows the scene for each component. It has no default: a family with neither a
    // drawing nor a case would give undefined, which React renders as nothing.
    switch (scene.family) {
      case 'plant':
        // Any language other than hi is shown in English here.
        return <PlantPictures scene={scene} small={small} {...rest} language={language === 'hi' ? 'hi' : 'en'} spokenMs={teaching ? mediaPositionMs : null} />;
      case 'actions':
      case 'event-order':
      case 'features':
        return <ThingCards scene={scene} />;
      case 'instruction-order':
        return <InstructionPicture scene={scene} {...rest} />;
      case 'visible-hidden':
        return <ClosedThings scene={scene} />;
      case 'fair-comparison':
        return <BridgePictures scene={scene} {...rest} />;
      case 'whole-packs':
        return <PackTables scene={scene} {...rest} />;
      case 'story-evidence':
      case 'source-check':
      case 'check-ai-claim':
        return <TextPictures scene={scene} small={small} {...rest} />;
    }
  }

  // Being accessible as a whole, the picture reaches a screen reader as one image with this label,
  // not as separate pieces.
  return (
    <View accessible role="img" aria-label={label}>
      {body()}
    </View>
  );
}

const styles = StyleSheet.create({ panel: { ...panel, overflow: 'hidden' } });
