/*
 * Asks which way a folded sheet is creased. With `predictionFirst` the sheet starts closed and a
 * guess comes first; without it the sheet is open at once and only the crease is asked. On a
 * closed sheet, a step ending in S01 submits the guess alone, while other steps unfold the sheet
 * and go on to the observation. The guess is then sent along with the crease, so the two can be
 * told apart.
 */
import { useState } from 'react';
import { View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { both } from '../../../content/workbook/bothLanguages';
import { C } from '../../../ui/theme';
import { AnswerButton, AnswerText, BesidePicture, CheckButton, styles, useAnswering, type AnsweringProps } from '../answering';
import { FoldedSheet } from '../FoldedSheet';

/**
 * The directions a crease can have. A guess may also be `not-sure`, which is why the prediction is
 * kept as a plain string and the crease is not.
 */
type Line = 'vertical' | 'horizontal';

const texts = {
  unscored: both('Your prediction is not scored.', 'तुम्हारे अंदाज़े को सही-गलत अंक नहीं मिलेंगे।'),
  guesses: {
    vertical: both('A vertical line', 'खड़ी रेखा'),
    horizontal: both('A horizontal line', 'आड़ी रेखा'),
    'not-sure': both('Not sure', 'पक्का नहीं'),
  },
  record: both('Record my prediction', 'मेरा अंदाज़ा दर्ज करें'),
  open: both('Open the pictured sheet', 'चित्र का कागज़ खोलें'),
  point: both('Point to the crease you can actually see.', 'वास्तव में दिख रही मोड़ की रेखा चुनो।'),
  creases: { vertical: both('Vertical', 'खड़ी'), horizontal: both('Horizontal', 'आड़ी') },
  observed: both('Record what I observed', 'जो देखा उसे दर्ज करें'),
};

/** A standing or a lying line, for those who can't read which. */
const LinePicture = ({ line, chosen }: { line: Line; chosen: boolean }) => (
  <Svg viewBox="0 0 30 30" width={30} height={30} style={{ flexShrink: 0 }}>
    <Path d={line === 'vertical' ? 'M15 4V26' : 'M4 15H26'} stroke={chosen ? C.paper : C.accent} strokeWidth={5} strokeLinecap="round" />
  </Svg>
);

/** First a guess about the crease, then a look at it. */
export function WatchFold({ spec: { stepId, predictionFirst = false }, onSubmit }: AnsweringProps) {
  const { hi } = useAnswering();
  const [prediction, setPrediction] = useState<string>();
  const [crease, setCrease] = useState<Line>();
  // Is only ever set to true. Once the sheet is open the guessing buttons are gone, so a guess
  // can't be changed to fit what was seen.
  const [unfolded, setUnfolded] = useState(false);
  // Chooses both the picture and the set of buttons. A step that doesn't ask for a guess counts as
  // opened from its first render.
  const opened = !predictionFirst || unfolded;
  // Stays undefined until something is chosen, which keeps both guess buttons disabled. Spread
  // into the submitted values, undefined adds no key. A guess of vertical and a crease of
  // horizontal give { prediction: ['vertical'], crease: ['horizontal'] }.
  const guess = prediction && { prediction: [prediction] };
  return (
    <BesidePicture share={0.6} picture={<FoldedSheet lying={stepId.endsWith('S03')} opened={opened} hi={hi} />}>
      {opened ? (
        <>
          <AnswerText text={texts.point} />
          <View style={styles.row}>
            {(['vertical', 'horizontal'] as const).map((line) => (
              <AnswerButton
                key={line}
                text={texts.creases[line]}
                icon={<LinePicture line={line} chosen={crease === line} />}
                chosen={crease === line}
                onPress={() => setCrease(line)}
                style={styles.pair}
              />
            ))}
          </View>
          <CheckButton
            text={texts.observed}
            disabled={!crease}
            onPress={() => crease && onSubmit({ values: { ...guess, crease: [crease] }, opened: true })}
          />
        </>
      ) : (
        <>
          <AnswerText text={texts.unscored} />
          <View style={styles.row}>
            {(['vertical', 'horizontal', 'not-sure'] as const).map((line) => (
              <AnswerButton
                key={line}
                text={texts.guesses[line]}
                icon={line === 'not-sure' ? 'help-circle-outline' : <LinePicture line={line} chosen={prediction === line} />}
                chosen={prediction === line}
                onPress={() => setPrediction(line)}
                style={styles.pair}
              />
            ))}
          </View>
          {stepId.endsWith('S01') ? (
            <CheckButton text={texts.record} disabled={!guess} onPress={() => guess && onSubmit({ values: guess })} />
          ) : (
            <CheckButton text={texts.open} icon="document-outline" disabled={!guess} onPress={() => setUnfolded(true)} />
          )}
        </>
      )}
    </BesidePicture>
  );
}
