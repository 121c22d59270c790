/** How loud the preview’s recording is, one value a step; written by `tools/voices/envelope.ts`. */
export const PREVIEW_SPEECH_ENVELOPE = {
  step: 0.08,
  energy: [
    0, 0.053, 0.518, 0.731, 0.667, 0.456, 0.092, 0.002, 0.002, 0.02, 0.165, 0.596, 0.73, 1, 0.481, 0.32,
    0.685, 0.569, 0.38, 0.718, 0.804, 0.676, 0.67, 0.103, 0, 0, 0, 0.075, 0.625, 0.646, 0.533, 0.745,
    0.848, 0.842, 0.899, 0.79, 0.198, 0.028, 0.087, 0.655, 0.778, 0.791, 0.86, 0.854, 0.816, 0.484, 0.126, 0.557,
    0.647, 0.698, 0.471, 0.035, 0.103, 0.502, 0.472, 0.722, 0.812, 0.72, 0.461, 0.344, 0, 0, 0, 0,
  ],
  sourceSha256: '709743efa88e3a77603db01b82ad5618dbb7b14d37a27d97b72be43d9eca75c1',
  source: 'existing tavro-en.mp3 recording; RMS envelope; no voice generation',
} as const;
