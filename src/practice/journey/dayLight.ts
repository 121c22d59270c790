/** Each day of a week has its own sky and its own hill. */
const days = [
  { sky: '#DDF0FA', hill: '#8FC56B' },
  { sky: '#E7DFF8', hill: '#A79BD4' },
  { sky: '#FFEEC4', hill: '#EBB45C' },
  { sky: '#FBE1E6', hill: '#E9A0AE' },
  { sky: '#D5EEE8', hill: '#6DBBAE' },
] as const;

export const dayLight = (day: number) => days[(day - 1) % days.length]!;
