import { useState } from 'react';
import { View } from 'react-native';
import type { WorkbookInteractionSpec } from '../../content/workbook/interaction';
import type { WorkbookLanguage } from '../../content/workbook/narration';
import { Button } from '../../ui/Button';
import type { WorkbookAnswer } from './answer';

interface WorkbookInteractionViewProps {
  spec: WorkbookInteractionSpec;
  language: WorkbookLanguage;
  disabled: boolean;
  attemptKey: string;
  parentUnlocked?: boolean;
  onSubmit: (answer: WorkbookAnswer) => void;
}

export function WorkbookInteractionView({ spec, language, disabled, onSubmit }: WorkbookInteractionViewProps) {
  const [values, setValues] = useState<Record<string, string[]>>({});
  return (
    <View style={{ gap: 8 }}>
      {spec.parts.flatMap((part) =>
        part.choices.map((choice) => (
          <Button key={part.id + choice.id} variant="secondary" disabled={disabled} title={choice[language]} onPress={() => setValues({ ...values, [part.id]: [choice.id] })} />
        )),
      )}
      <Button disabled={disabled} title="Check my response" onPress={() => onSubmit({ values })} />
    </View>
  );
}
