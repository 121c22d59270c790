/*
 * Shows a row of chips of which the chosen one is marked. The choice itself lives with the caller,
 * which gets the pressed key and hands back a new `chosen`.
 */
import { View } from 'react-native';
import { EmojiPicture } from '../../pictures/EmojiPicture';
import { useAppLanguage } from '../../ui/AppLanguage';
import { Chip } from '../../ui/Chip';
import { s } from '../../ui/theme';

interface ChoiceChipsProps<Key extends string> {
  choices: readonly Key[];
  chosen: Key;
  /** In English and in Hindi. */
  name: (key: Key) => readonly [string, string?];
  /**
   * Without this the chips have words alone; with it, the type asks for a picture for each key.
   */
  emoji?: Readonly<Record<Key, string>>;
  onChoose: (key: Key) => void;
}

export function ChoiceChips<Key extends string>({ choices, chosen, name, emoji, onChoose }: ChoiceChipsProps<Key>) {
  const { t } = useAppLanguage();
  return (
    <View style={s.wrap}>
      {choices.map((key) => (
        <Chip
          key={key}
          label={t(...name(key))}
          selected={key === chosen}
          picture={emoji && <EmojiPicture emoji={emoji[key]} size={20} />}
          onPress={() => onChoose(key)}
        />
      ))}
    </View>
  );
}
