/*
 * Lets a child colour pieces over one or more wholes and check the amount. A single count,
 * model.parts, runs through all the wholes; each FractionWhole gets its own share of it by
 * subtraction, and its presses are turned back into an index over all pieces. Changes go through
 * build inside move, so the card itself holds no model. Once the outcome is correct, the pieces
 * and the buttons that change or check the model are disabled. A flat screen puts the buttons into
 * one row without icons.
 */
import { StyleSheet, View } from 'react-native';
import type { WorkshopSpec, WorkshopState } from '../content/discovery/workshop/spec';
import { useAppLanguage } from '../ui/AppLanguage';
import { AppText } from '../ui/AppText';
import { Button } from '../ui/Button';
import { Card } from '../ui/Card';
import { LargeText } from '../ui/lesson/LargeText';
import { useLessonRoom } from '../ui/lesson/useLessonRoom';
import { s } from '../ui/theme';
import { FractionWhole } from './FractionWhole';
import { askHint, build } from './run';
import { Said } from './Said';
import type { Parts } from './StepCard';
import type { LessonRun } from './useLessonRun';

interface WorkshopCardProps extends Parts {
  spec: WorkshopSpec;
  model: WorkshopState;
  at: LessonRun;
}

/** Equal wholes whose pieces the child colours, until they hold the amount asked for. */
export function WorkshopCard({ spec, model: { parts }, at: { run, move, check }, words, things }: WorkshopCardProps) {
  const { t } = useAppLanguage();
  const { flat } = useLessonRoom();
  // Without these values the spec means one whole of one piece. The most that can be coloured is
  // pieces × wholes: 4 pieces and 2 wholes stop “+ One piece” at 8.
  const { prompt, hint, pieces = 1, max_wholes: wholes = 1 } = spec;
  const right = run.outcome === 'correct';
  // build gets the run as it stands when the move is applied, so quick taps do not work from an
  // old count. “more” and “less” need no option, while “part” carries the index of the piece.
  const change = (operation: string, option?: number) => move((now) => build(now, spec, operation, option));
  // All buttons in one row, where a second one would lie out of sight.
  const changing = (
    <>
      <Button everyTap narrow variant="secondary" icon={flat ? undefined : 'add-circle-outline'} title="+ One piece" disabled={right || parts >= pieces * wholes} onPress={() => change('more')} style={styles.share} />
      <Button everyTap narrow variant="secondary" icon={flat ? undefined : 'remove-circle-outline'} title="− One piece" disabled={right || parts === 0} onPress={() => change('less')} style={styles.share} />
    </>
  );
  // With 4 pieces, 2 wholes and 6 parts, the first whole gets 6 and is full, and the second gets
  // 2. Pressing the third piece of the second whole sends index 6, and its spoken name says 7,
  // since names count from one. The feedback and the hint are tested apart, so both can stand at
  // once.
  return (
    <Card style={[styles.card, flat && styles.tight]}>
      {words && (
        <>
          <LargeText size={flat ? 17 : 19} font="strong" translate={false}>{prompt}</LargeText>
          <AppText style={[s.small, styles.middle]}>Tap a piece to colour up to it. Tap the last coloured piece to take it back.</AppText>
        </>
      )}
      {things && (
        <>
          {Array.from({ length: wholes }, (_, whole) => (
            <View key={whole} style={styles.whole}>
              <AppText style={s.small}>{`${whole} → ${whole + 1} whole`}</AppText>
              <FractionWhole
                pieces={pieces}
                coloured={parts - whole * pieces}
                disabled={right}
                nameOf={(piece) => t(`Colour up to piece ${whole * pieces + piece + 1}`)}
                onPress={(piece) => change('part', whole * pieces + piece)}
              />
            </View>
          ))}
          <AppText style={[s.label, styles.middle]}>{`${parts} pieces coloured · each equal piece is 1/${pieces}`}</AppText>
          {!flat && <View style={styles.row}>{changing}</View>}
        </>
      )}
      {words && run.feedback !== '' && <Said good={right}>{run.feedback}</Said>}
      {words && run.help && <Said>{hint}</Said>}
      {things && (
        <View style={styles.row}>
          {flat && changing}
          {!right && <Button narrow variant="secondary" icon={flat ? undefined : 'help-circle-outline'} title="Help me notice" onPress={() => move(askHint)} style={styles.share} />}
          <Button narrow icon={flat ? undefined : 'checkmark'} title="Check my model" disabled={right} onPress={check} style={styles.share} />
        </View>
      )}
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { gap: 7, padding: 12 },
  tight: { gap: 6, padding: 10 },
  middle: { textAlign: 'center' },
  whole: { gap: 4 },
  row: { flexDirection: 'row', gap: 8 },
  share: { flex: 1 },
});
