import { createContext, createElement, use } from 'react';
import { StyleSheet, Text, type TextProps } from 'react-native';
import { useAppLanguage } from './AppLanguage';
import { fontFor, type TextStyle } from './textFont';
import { translatePieces, wholeText } from './textPieces';
import { C } from './theme';
import { useSpokenTexts } from './useSpokenTexts';

/** How much larger the system may make the texts of a place that neither grows nor scrolls. */
export const LargestText = createContext<number | undefined>(undefined);

interface AppTextProps extends TextProps {
  /** Off for a text that the screen already chose by a language. */
  translate?: boolean;
}

export function AppText({ children, style, translate = true, 'aria-live': live, ...props }: AppTextProps) {
  const language = useAppLanguage();
  const spoken = useSpokenTexts(props);
  const maxFontSizeMultiplier = use(LargestText);
  const shown = translate ? translatePieces(children, language.translate) : children;
  const font = fontFor(wholeText(shown), (StyleSheet.flatten(style) ?? {}) as TextStyle);
  // The phone's text knows a live region by this name only.
  const accessibilityLiveRegion: TextProps['accessibilityLiveRegion'] = live === 'off' ? 'none' : live;
  const all = { maxFontSizeMultiplier, ...props, ...spoken, accessibilityLiveRegion, style: [styles.text, style, font] };
  // Spread, so that a sentence's own pieces need no keys.
  return Array.isArray(shown) ? createElement(Text, all, ...shown) : <Text {...all}>{shown}</Text>;
}

const styles = StyleSheet.create({ text: { color: C.ink } });
