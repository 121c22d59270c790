/*
 * Shows a plant picture and submits a part as soon as the picture reports it, with no check button
 * between; unscored steps can also be answered with `not-sure`, sent in the same `part` field.
 */
import { View } from 'react-native';
import { both } from '../../../content/workbook/bothLanguages';
import { WorkbookPlantPicture } from '../../pictures/WorkbookPlantPicture';
import { AnswerButton, styles, useAnswering, type AnsweringProps } from '../answering';

const notSure = both('Not sure', 'पक्का नहीं');

export function PointAtPlant({ spec, onSubmit }: AnsweringProps) {
  const { disabled, language } = useAnswering();
  return (
    <View style={styles.column}>
      <WorkbookPlantPicture fresh={spec.stepId.startsWith('PL07')} question={!disabled} language={language} onPart={(part) => onSubmit({ part })} />
      {spec.unscored && <AnswerButton text={notSure} icon="help-circle-outline" variant="secondary" onPress={() => onSubmit({ part: 'not-sure' })} />}
    </View>
  );
}
