/*
 * Keeps the layout of the house as one table and turns it into stations once, when the module is
 * loaded. Rows give a corner within a room; the map below adds the room's origin, so the rest of
 * the program can work in coordinates of the whole house. The keys of the table also make the type
 * StationKey, and stationAt finds a station by such a key. The order of the rows is kept, since it
 * tells what lies on top.
 */
import { originOf } from './rooms';

/** Furniture and places that answer: key, room, corner, width and height within the room, and what it is called. Later ones lie over earlier ones. */
const table = [
  ['waterbarrel', 0, 56, 235, 90, 120, 'Water butt'],
  ['patch', 0, 198, 285, 180, 110, 'Carrot bed'],
  ['vine', 0, 455, 218, 130, 173, 'Tomato vine'],
  ['basket', 0, 654, 322, 118, 80, 'Harvest basket'],
  ['fridge', 1, 24, 108, 133, 288, 'Fridge'],
  ['sink', 1, 178, 195, 149, 77, 'Kitchen sink'],
  ['board', 1, 339, 236, 86, 28, 'Chopping board'],
  ['hob', 1, 431, 234, 144, 47, 'Gas hob'],
  ['oven', 1, 432, 282, 144, 113, 'Oven'],
  ['hood', 1, 428, 33, 150, 104, 'Extractor hood'],
  ['pantry', 1, 590, 46, 189, 77, 'Pantry cupboard'],
  ['blender', 1, 778, 177, 77, 83, 'Blender'],
  ['table', 1, 619, 402, 151, 18, 'Kitchen table'],
  ['chair', 1, 814, 393, 66, 82, 'Kitchen chair'],
  ['bed', 2, 111, 258, 338, 148, 'Bed and quilt'],
  ['lamp', 2, 39, 235, 72, 89, 'Bedside lamp'],
  ['clock', 2, 451, 287, 65, 62, 'Alarm clock'],
  ['nightstand', 2, 597, 291, 124, 51, 'Bedroom chest, top drawer'],
  ['bath', 3, 103, 248, 328, 149, 'Bath and drain'],
  ['shower', 3, 214, 112, 106, 109, 'Shower'],
  ['tap', 3, 107, 197, 79, 77, 'Bath tap'],
  ['basin', 3, 500, 203, 163, 83, 'Washbasin'],
  ['rail', 3, 712, 203, 99, 29, 'Towel rail'],
  ['washer', 4, 147, 205, 177, 192, 'Washing machine door'],
  ['washbutton', 4, 272, 207, 53, 35, 'Start or pause washer'],
  ['line', 4, 407, 168, 350, 82, 'Clothesline'],
  ['hamper', 4, 44, 306, 96, 90, 'Laundry hamper'],
  ['drawer', 4, 683, 292, 155, 51, 'Linen chest, top drawer'],
  ['birdfeeder', 0, 56, 97, 90, 102, 'Bird feeder'],
  ['chimes', 0, 176, 38, 80, 110, 'Wind chimes'],
  ['hive', 0, 742, 130, 110, 95, 'Honeybee hive'],
  ['flowerbed', 0, 345, 318, 100, 75, 'Flower patch'],
  ['sprinkler', 0, 590, 306, 58, 65, 'Garden sprinkler'],
  ['platecupboard', 5, 34, 115, 147, 130, 'Crockery cupboard'],
  ['dinetable', 5, 151, 287, 561, 119, 'Dining table'],
  ['seat0', 5, 209, 209, 76, 94, 'Dining chair 1'],
  ['seat1', 5, 329, 209, 76, 94, 'Dining chair 2'],
  ['seat2', 5, 449, 209, 76, 94, 'Dining chair 3'],
  ['seat3', 5, 569, 209, 76, 94, 'Dining chair 4'],
  ['radio', 5, 755, 239, 104, 83, 'Radio power and music'],
  ['stairs-down', 5, 785, 41, 77, 106, 'Staircase to bathroom'],
  ['tv', 6, 299, 75, 274, 151, 'Television power'],
  ['channel', 6, 536, 194, 46, 38, 'Next television channel'],
  ['sofa', 6, 104, 283, 302, 118, 'Family sofa'],
  ['curtain', 6, 630, 67, 167, 149, 'Window curtains'],
  ['dogbed', 6, 642, 357, 141, 52, 'Dog bed'],
  ['mousehole', 6, 805, 351, 56, 53, 'Mouse hole'],
  ['toilet', 3, 730, 289, 119, 106, 'Toilet and seat'],
  ['flush', 3, 748, 283, 63, 34, 'Flush handle'],
  ['paperroll', 3, 667, 309, 45, 49, 'Toilet paper'],
  ['ironboard', 4, 376, 309, 228, 85, 'Ironing board'],
  ['detergenttray', 4, 153, 209, 53, 31, 'Detergent drawer'],
  ['stairs-up', 3, 370, 48, 80, 94, 'Staircase to dining room'],
  ['playrug', 7, 215, 315, 346, 96, 'Play rug and building blocks'],
  ['toybox', 7, 604, 287, 146, 107, 'Toy chest'],
  ['flowershelf', 7, 52, 241, 147, 93, 'Flower vase'],
  ['light1', 1, 826, 100, 37, 50, 'Room light switch'],
  ['light2', 2, 46, 87, 37, 50, 'Room light switch'],
  ['light3', 3, 46, 87, 37, 50, 'Room light switch'],
  ['light4', 4, 46, 87, 37, 50, 'Room light switch'],
  ['light5', 5, 193, 113, 37, 50, 'Room light switch'],
  ['light6', 6, 46, 87, 37, 50, 'Room light switch'],
  ['light7', 7, 46, 87, 37, 50, 'Room light switch'],
  ['cleaningCab', 1, 174, 274, 151, 119, 'Under-sink cupboard'],
  ['prepCab', 1, 328, 274, 100, 119, 'Breakfast cupboard'],
  ['cookwareCab', 1, 579, 274, 283, 119, 'Cookware cupboard'],
  ['bedside', 2, 31, 328, 76, 68, 'Bedside drawer'],
  ['bedLower', 2, 597, 344, 124, 49, 'Bedroom chest, bottom drawer'],
  ['wardrobe', 2, 745, 210, 121, 183, 'Wardrobe'],
  ['vanity', 3, 496, 283, 168, 109, 'Bathroom vanity'],
  ['linenLower', 4, 683, 345, 155, 48, 'Linen chest, bottom drawer'],
  ['mediaCab', 6, 414, 244, 200, 67, 'TV cabinet'],
  ['oatTin', 1, 681, 128, 48, 57, 'Oat jar'],
  ['raisinTin', 1, 742, 128, 48, 57, 'Raisin jar'],
  ['pegTin', 4, 186, 75, 48, 58, 'Peg jar'],
  ['flakeTin', 4, 248, 75, 48, 58, 'Laundry soap jar'],
] as const;

/**
 * Taken from the rows themselves, so a new row adds its key here, and a misspelt key elsewhere
 * fails the type check. This needs the as const on the table; without it the type would widen to
 * any string.
 */
export type StationKey = (typeof table)[number][0];

/**
 * Callers add their own offsets to the corner: the dog bed is 141 wide, and the dog is laid 65
 * from its left edge.
 */
export interface Station {
  key: StationKey;
  room: number;
  /** The corner in the whole house. */
  x: number;
  /**
   * Grows downwards: the extractor hood at 33 hangs above the hob at 234 in the same room.
   */
  y: number;
  /**
   * Sizes pass over from the table unchanged, because only the corner depends on the room.
   */
  width: number;
  height: number;
  label: string;
}

/**
 * With a room origin of 1000, 200 the kitchen chair at 814, 393 would come out at 1814, 593. The
 * order of the rows must survive: the detergent drawer lies wholly within the washing machine door
 * and comes after it, so where several stations cover a point the last one is on top.
 */
export const stations: readonly Station[] = table.map(([key, room, x, y, width, height, label]) => {
  const origin = originOf(room);
  return { key, room, x: origin.x + x, y: origin.y + y, width, height, label };
});

/**
 * Keys have to be unique in the table. With two rows of one key this map would keep the later one,
 * while the list above would hold both.
 */
const byKey = new Map<string, Station>(stations.map((station) => [station.key, station]));

/**
 * The result is never undefined for a true StationKey, since each row has its entry in the map. A
 * string merely cast to that type has no such promise.
 */
export const stationAt = (key: StationKey) => byKey.get(key)!;
