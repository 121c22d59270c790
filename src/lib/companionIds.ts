/** The companions that a family may choose. */
export const SELECTABLE_COMPANIONS = ['tavro', 'pelu', 'rupo', 'uvi'] as const;
export type SelectableCompanion = (typeof SELECTABLE_COMPANIONS)[number];

export const isApprovedCompanionSelection = (value: unknown): value is SelectableCompanion =>
  SELECTABLE_COMPANIONS.some((id) => id === value);
