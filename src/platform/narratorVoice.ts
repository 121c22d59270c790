/** The speech provider's name for the narrator's voice. The local service speaks under the same name. */
export const narratorVoice = process.env.EXPO_PUBLIC_NARRATOR_VOICE ?? 'tembari-varumi-1';
