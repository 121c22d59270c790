import { StyleSheet, Text, type TextProps } from 'react-native';
import { useAppLanguage } from '../ui/AppLanguage';
import { F } from '../ui/theme';

/** The start-up screen's text. It shows before the app's fonts are there, and must look settled with or without them. */
export function StartupText({ weight = 500, style, ...props }: TextProps & { weight?: 500 | 700 | 800 }) {
  const { language } = useAppLanguage();
  const { fontSize, lineHeight = 0 } = StyleSheet.flatten(style) ?? {};
  const latin = { fontFamily: weight === 800 ? F.display : weight === 700 ? F.strong : F.body, fontWeight: 'normal' } as const;
  const system = {
    fontFamily: 'sans-serif',
    fontWeight: weight >= 700 ? '700' : '400',
    letterSpacing: 0,
    ...(fontSize === undefined ? {} : { lineHeight: Math.max(lineHeight, Math.ceil(1.4 * fontSize)) }),
  } as const;
  return <Text {...props} style={[styles.text, style, language === 'hi' ? system : latin]} />;
}

const styles = StyleSheet.create({ text: { color: '#4B2461' } });
