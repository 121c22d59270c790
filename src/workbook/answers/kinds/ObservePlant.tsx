/*
 * Takes a child's report of one visible plant feature, seen in a picture or on a real plant. The
 * source, the feature and, on steps ending in S02, an origin for each question are kept in
 * separate states, and `waiting` decides from all of them whether the report is complete. A report
 * about a real plant also needs the parent settings to be unlocked. One button then sends
 * everything together, without judging it.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { both } from '../../../content/workbook/bothLanguages';
import { WorkbookObjectPicture } from '../../pictures/WorkbookObjectPicture';
import { AnswerButton, AnswerText, CheckButton, styles, type AnsweringProps } from '../answering';

const texts = {
  intro: both(
    'Use a prepared above-ground picture, or let a grown-up arrange a safe view of an existing plant. Choose one visible feature. No purchase, photo or upload.',
    'ऊपर के भागों का तैयार चित्र देखें या बड़े सुरक्षित ढंग से मौजूद पौधा दिखाएँ। दिखाई देने वाला एक भाग चुनो। खरीदारी, फोटो या अपलोड नहीं।',
  ),
  confirm: both('Parent confirms this visible-feature report', 'अभिभावक इस दिखाई देने वाली बात की पुष्टि करें'),
  record: both('Record this picture observation', 'चित्र की यह देखी बात दर्ज करें'),
  locked: both(
    'Unlock Parent Settings first for a parent-reported observation, or use the picture.',
    'अभिभावक द्वारा बताई बात के लिए पहले अभिभावक सेटिंग खोलें, या चित्र चुनें।',
  ),
};

/**
 * The ids are the values that the `source` state may hold, and the chosen one is submitted as
 * `observation`.
 */
const sources = [
  { id: 'picture', icon: 'image-outline', text: both('Prepared picture', 'तैयार चित्र') },
  { id: 'real', icon: 'people-outline', text: both('Real plant with grown-up', 'बड़े के साथ असली पौधा') },
] as const;

/**
 * The id is submitted under `feature`. `notseen` counts as a full answer too: it opens the button
 * like the others, but sends `observed` as false.
 */
const features = [
  { id: 'leaf', icon: 'leaf-outline', text: both('A visible leaf', 'दिखाई देती पत्ती') },
  { id: 'stem', icon: <WorkbookObjectPicture kind="plant-stem" size={30} />, text: both('A visible stem', 'दिखाई देता तना') },
  { id: 'colour', icon: 'color-palette-outline', text: both('A visible colour', 'दिखाई देता रंग') },
  { id: 'notseen', icon: 'eye-off-outline', text: both('I could not see it', 'मुझे नहीं दिखा') },
] as const;

/**
 * Each id becomes a key in `values`. The key `feature` is added to the same record on submitting,
 * so no question may use it as its id.
 */
const questions = [
  { id: 'visible', text: both('A visible leaf or stem', 'दिखाई देती पत्ती या तना') },
  { id: 'hidden', text: both('Water travelling inside the plant', 'पौधे के अंदर पानी का सफ़र') },
] as const;

/**
 * Both questions offer these two origins, and the chosen id is what gets stored for the question.
 */
const origins = [
  { id: 'seen', icon: 'eye-outline', text: both('I saw this in my observation', 'यह मैंने देखा') },
  { id: 'learned', icon: 'film-outline', text: both('The teaching model explained this', 'यह सीखने वाले मॉडल ने समझाया') },
] as const;

/** What can be seen on a plant; on the second step also what is only known. */
export function ObservePlant({ spec: { stepId }, parentUnlocked, onSubmit }: AnsweringProps) {
  // Starting with the picture means that a source is set from the beginning, and one that needs no
  // parent.
  const [source, setSource] = useState<'picture' | 'real'>('picture');
  const [feature, setFeature] = useState<string>();
  // Keeps each answer as a list of one, under the question's id, for example { visible: ['seen'],
  // hidden: ['learned'] }. An unanswered question has no key at all, which is what `waiting` looks
  // for.
  const [values, setValues] = useState<Readonly<Record<string, readonly string[]>>>({});
  const asksOrigin = stepId.endsWith('S02');
  const real = source === 'real';
  // A feature is needed in any case; the other two conditions count only for a real plant and for
  // a step that asks about origins. With `real` true, a leaf chosen and the parent settings
  // locked, this stays true, and the hint below the button tells why.
  const waiting = !feature || (real && !parentUnlocked) || (asksOrigin && questions.some(({ id }) => !values[id]));
  return (
    <View style={styles.column}>
      <AnswerText text={texts.intro} look="small" />
      <View style={styles.row}>
        {sources.map(({ id, icon, text }) => (
          <AnswerButton
            key={id}
            text={text}
            icon={icon}
            chosen={source === id}
            onPress={() => {
              setSource(id);
              // The feature belonged to the source chosen before, so it must be chosen anew. This
              // also happens when the same source is tapped again. The answers about origins stay.
              setFeature(undefined);
            }}
            style={styles.pair}
          />
        ))}
      </View>
      <View style={styles.row}>
        {features.map(({ id, icon, text }) => (
          <AnswerButton key={id} text={text} icon={icon} chosen={feature === id} onPress={() => setFeature(id)} style={styles.pair} />
        ))}
      </View>
      {asksOrigin &&
        questions.map((question) => (
          <View key={question.id} style={styles.column}>
            <AnswerText text={question.text} />
            <View style={styles.row}>
              {origins.map(({ id, icon, text }) => (
                <AnswerButton
                  key={id}
                  text={text}
                  icon={icon}
                  chosen={values[question.id]?.[0] === id}
                  onPress={() => setValues({ ...values, [question.id]: [id] })}
                  style={styles.share}
                />
              ))}
            </View>
          </View>
        ))}
      <CheckButton
        text={real ? texts.confirm : texts.record}
        disabled={waiting}
        onPress={() =>
          feature &&
          onSubmit({ observation: source, observed: feature !== 'notseen', parentConfirmed: real && parentUnlocked, values: { ...values, feature: [feature] } })
        }
      />
      {real && !parentUnlocked && <AnswerText text={texts.locked} look="small" />}
    </View>
  );
}
