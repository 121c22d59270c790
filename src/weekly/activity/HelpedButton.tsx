import { useState } from 'react';
import { Button } from '../../ui/Button';

/** For the grown-up beside the child: told once for each question, and never needed to go on. */
export function HelpedButton({ onPress }: { onPress: () => void }) {
  const [told, setTold] = useState(false);
  const tell = () => {
    setTold(true);
    onPress();
  };
  return <Button variant="ghost" title="A grown-up helped me" icon={told ? 'checkmark' : 'people-outline'} onPress={tell} />;
}
