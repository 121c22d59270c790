/** The playroom's worlds, in the order in which menus show them: `color` and `ink` are a card's ground and letters. */
export const EXPLORER_WORLDS = [
  { id: 'duradovu', title: 'Duradovu', detail: 'Plant light and carry a tune between islands.', color: '#E9DFF7', ink: '#553B78', hint: 'Swipe to explore. Tap to play.' },
  { id: 'journey', title: 'Dazaro Vudur', detail: 'Pour, plant and discover.', color: '#DFEACF', ink: '#3A6B50', hint: 'Drag to wander. Tap something curious.' },
  { id: 'jungle', title: 'Roza Vudid', detail: 'Follow a trail. Find a friend.', color: '#D3E5D8', ink: '#315D50', hint: 'Follow rustles and ripples. Pinch to look closer.' },
  { id: 'space', title: 'Space World', detail: 'Planets, rovers and starry skies.', color: '#DDDDF4', ink: '#514C7E', hint: 'Drag through space. Pinch to visit a planet.' },
  { id: 'mechanical', title: 'Mechanical World', detail: 'Turn a gear. See what moves.', color: '#F6E2BA', ink: '#7D5D34', hint: 'Turn, pull and switch. Every part has a part to play.' },
] as const;

/**
 * Drawn from the list itself: 'duradovu' | 'journey' | 'jungle' | 'space' | 'mechanical'. It
 * depends on the `as const` above, without which it would widen to string. A world added to the
 * list joins the type by itself.
 */
export type ExplorerWorldId = (typeof EXPLORER_WORLDS)[number]['id'];

/** Small things to try out, named by what was played last. */
export const EXPLORER_LABS = [
  { id: 'garden', title: 'Rain & Grow', detail: 'Help a tiny seed become a flower.', category: 'Nature', icon: 'leaf-outline' },
  { id: 'splash', title: 'Float & Sink', detail: 'Try wood, a leaf, a stone and a coin.', category: 'Discover', icon: 'water-outline' },
  { id: 'colour', title: 'Colour Kitchen', detail: 'Mix two colours. Make something new.', category: 'Create', icon: 'color-palette-outline' },
  { id: 'shadow', title: 'Shadow Play', detail: 'Move the sun. Follow the shadow.', category: 'Discover', icon: 'sunny-outline' },
  { id: 'blocks', title: 'Build & Roll', detail: 'Change the ramp. Watch the ball roll.', category: 'Create', icon: 'shapes-outline' },
  { id: 'sound', title: 'Music Meadow', detail: 'Play the flowers. Hear your own tune.', category: 'Create', icon: 'musical-notes-outline' },
] as const;

/** The world that an address asks for. */
export function parsePlayroomWorld(asked: string | readonly string[] | undefined): ExplorerWorldId {
  // An address can carry the same key twice and then yields a list, of which the first value
  // counts: ['space', 'jungle'] asks for 'space'. An empty list and undefined both end as
  // undefined here.
  const first = typeof asked === 'string' ? asked : asked?.[0];
  // Compares exactly, so 'Space' is not 'space'. Whatever matches no id, undefined included, opens
  // 'journey'; callers therefore get a world in every case and cannot tell a wrong address from a
  // request for 'journey'.
  return EXPLORER_WORLDS.find(({ id }) => id === first)?.id ?? 'journey';
}

/**
 * Takes any string, not just a known id. An unknown one gets a title that belongs to none of the
 * five worlds, whereas `parsePlayroomWorld` would turn the same id into 'journey'. To show the
 * title of the world that really opens, parse first.
 */
export const explorerWorldTitle = (id: string) => EXPLORER_WORLDS.find((world) => world.id === id)?.title ?? 'Dadova Ravidivi';

/** Places of Dazaro Vudur that an address can name. */
export const MINI_WORLDS = [
  { id: 'garden', title: 'Growing Garden', detail: 'Rain, water, bloom', icon: 'flower-outline', color: '#E0EACB' },
  { id: 'water', title: 'Splash Stream', detail: 'Fill, pour, float', icon: 'water-outline', color: '#D7EEF2' },
  { id: 'wind', title: 'Wind Meadow', detail: 'Whoosh, glide, fly', icon: 'paper-plane-outline', color: '#E5E6F6' },
  { id: 'birds', title: 'Bird Grove', detail: 'Feed, carry, nest', icon: 'leaf-outline', color: '#FAE5C5' },
  { id: 'paint', title: 'Paint & Wash', detail: 'Roll, colour, clean', icon: 'color-palette-outline', color: '#F8DFDD' },
  { id: 'rolling', title: 'Rolling Playground', detail: 'Roll, bump, ring', icon: 'car-outline', color: '#E1EDE8' },
  { id: 'seeds', title: 'Seed Garden', detail: 'Plant and grow', icon: 'nutrition-outline', color: '#E7EDCA' },
  { id: 'creek', title: 'Pond & Sand', detail: 'Sail, splash, build', icon: 'boat-outline', color: '#E3EDF4' },
  { id: 'volcano', title: 'Volcano Valley', detail: 'Bubble, flow, cool', icon: 'flame-outline', color: '#F2DDCE' },
] as const;

/** Duradovu's islands, as addresses and records name them. */
export const GLOW_ISLANDS = ['moon', 'ribbon', 'frog', 'pin', 'comet', 'shadow'] as const;

/**
 * The union of the six names above; a name added there is accepted here and by `parseGlowIsland`
 * at once.
 */
export type GlowIsland = (typeof GLOW_ISLANDS)[number];

/**
 * Accepts any value, since it only compares with ===. Returning the list's own item gives the
 * narrow type without a cast. A list is not unpacked: ['moon'] gives undefined, unlike in the two
 * parsers for worlds and places.
 */
export const parseGlowIsland = (asked: unknown): GlowIsland | undefined => GLOW_ISLANDS.find((island) => island === asked);

/**
 * A whole entry with title, icon and colour, not just its id.
 */
export type MiniWorld = (typeof MINI_WORLDS)[number];

/**
 * Has no place to fall back on: undefined means that no known place was asked for, and the caller
 * decides what happens then.
 */
export function parseWonderPlace(asked: string | readonly string[] | undefined): MiniWorld | undefined {
  // The first of several values counts, as for worlds: ['creek', 'wind'] leads to 'creek'.
  const first = typeof asked === 'string' ? asked : asked?.[0];
  // Looks among the places only. 'garden' is also the id of a lab, but here it finds Growing
  // Garden. The result is the list's own object, not a copy.
  return MINI_WORLDS.find(({ id }) => id === first);
}
