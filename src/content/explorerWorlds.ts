/** The playroom's worlds, in the order in which menus show them. */
export const EXPLORER_WORLDS = [
  { id: 'duradovu', title: 'Duradovu' },
  { id: 'journey', title: 'Dazaro Vudur' },
  { id: 'jungle', title: 'Roza Vudid' },
  { id: 'space', title: 'Space World' },
  { id: 'mechanical', title: 'Mechanical World' },
] as const;
