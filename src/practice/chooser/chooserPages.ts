/** How many cards of the chooser stand side by side and on one page. */
interface Room {
  width: number;
  height: number;
  fontScale: number;
}

export type ChooserView = 'home' | 'write' | 'sounds' | 'lessons';

export function chooserLayout(view: ChooserView, { width, height, fontScale }: Room) {
  const landscape = width > height;
  const columns = landscape && width / Math.max(1, fontScale) >= 580 ? 3 : 2;
  if (view === 'home' && fontScale <= 1.3 && height >= 640) return { columns, perPage: 6 };
  if (landscape && height < 500) return { columns, perPage: columns };
  return { columns, perPage: fontScale > 1.3 ? 2 : 4 };
}

/** The page that holds a card, so that turning the device keeps it in view. */
export function chooserPage(cards: number, perPage: number, first: number) {
  const pages = Math.max(1, Math.ceil(cards / perPage));
  return { pages, page: Math.min(Math.floor(first / perPage), pages - 1) };
}
