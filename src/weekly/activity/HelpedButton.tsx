import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Button } from '../../ui/Button';
import { C } from '../../ui/theme';

/** For the grown-up beside the child: told once for each question, and never needed to go on. */
export function HelpedButton({ onPress }: { onPress: () => void }) {
  const [told, setTold] = useState(false);
  const tell = () => {
    setTold(true);
    onPress();
  };
  return <Button variant="ghost" title="A grown-up helped me" icon={told ? 'checkmark' : 'people-outline'} onPress={tell} style={styles.button} />;
}

// On a long page it lies before the flowers of the meadow.
const styles = StyleSheet.create({ button: { alignSelf: 'center', marginTop: 10, backgroundColor: C.paper } });
