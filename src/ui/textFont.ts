/** Which font a text gets. Latin letters have one registered family per weight; Devanagari needs the system's font and taller lines. */
export interface TextStyle {
  fontFamily?: string;
  fontWeight?: string | number;
  fontSize?: number;
  lineHeight?: number;
}

const familyWeights: Record<string, number> = { 'Jakarta-ExtraBold': 800, 'Jakarta-Bold': 700 };

function weightOf({ fontWeight, fontFamily = '' }: TextStyle) {
  if (fontWeight === undefined) return familyWeights[fontFamily] ?? 500;
  return fontWeight === 'bold' ? 700 : Number(fontWeight) || 0;
}

export function fontFor(text: string, style: TextStyle) {
  const weight = weightOf(style);
  if (/[\u0900-\u097f]/.test(text)) {
    const { fontSize, lineHeight = 0 } = style;
    return {
      fontFamily: 'sans-serif',
      fontWeight: weight >= 700 ? '700' : '400',
      letterSpacing: 0,
      ...(fontSize === undefined ? {} : { lineHeight: Math.max(lineHeight, Math.ceil(fontSize * 1.55)) }),
    } as const;
  }
  const family = weight >= 800 ? 'Jakarta-ExtraBold' : weight >= 600 ? 'Jakarta-Bold' : 'Jakarta-Medium';
  // The weight comes from the family alone: a platform weight on top would thicken the letters twice.
  return { fontFamily: style.fontFamily ?? family, fontWeight: 'normal' } as const;
}
