/*
 * Wraps the platform's text field so that its placeholder appears in the language of the app.
 */
import { TextInput as PlatformTextInput, type TextInputProps } from 'react-native';
import { useAppLanguage } from './AppLanguage';
import { useSpokenTexts } from './useSpokenTexts';

export function TextInput({ placeholder, ...props }: TextInputProps) {
  const { translate } = useAppLanguage();
  // The placeholder is set after both spreads, so neither can replace the translated one.
  return <PlatformTextInput {...props} {...useSpokenTexts(props)} placeholder={placeholder ? translate(placeholder) : undefined} />;
}
