/** Where the valley's plants are laid out by hand, and where none may hide a dinosaur. */
type Row = readonly [kind: 'treefern' | 'cycad' | 'conifer' | 'stone' | 'fern' | 'horsetail' | 'fiddlehead' | 'reeds' | 'mesa', x: number, y: number, size: number];

/** Homes that stay in sight. */
export const clearings = [[1375, 1265], [1785, 1210], [1100, 1065], [1510, 890]] as const;

/**
 * Each entry is x, y and a third number from 58 to 135, unlike the clearings, which hold only x
 * and y. The values are told apart by position alone, so their order must stay as it is.
 */
export const quietSpots = [[1192, 1340, 58], [1505, 1268, 64], [1556, 1381, 70], [1688, 1110, 135], [1130, 1139, 68], [1552, 1015, 100], [1420, 1170, 120]] as const;

/** Middle, radii and how many try to grow. */
export const forests = [
  [525, 690, 460, 230, 86],
  [764, 423, 390, 230, 73],
  [1120, 954, 260, 135, 32],
  [1160, 1097, 240, 74, 19],
  [1860, 1070, 220, 130, 31],
  [1880, 1475, 290, 145, 39],
  [2140, 685, 330, 230, 47],
  [2920, 790, 350, 130, 37],
  [3370, 470, 370, 200, 46],
  [2200, 2060, 430, 205, 64],
  [3340, 1990, 410, 150, 45],
  [990, 1570, 350, 140, 49],
  [446, 1390, 270, 220, 48],
  [3730, 1045, 190, 225, 33],
  [448, 215, 300, 150, 30],
] as const;

/** What frames the first view. */
export const foreground: readonly Row[] = [
  ['treefern', 1052, 1254, 1.4],
  ['cycad', 1095, 1302, 1.04],
  ['conifer', 1028, 1333, 1.3],
  ['conifer', 1110, 1465, 1.32],
  ['treefern', 1161, 1528, 1.3],
  ['treefern', 1775, 1319, 1.28],
  ['conifer', 1883, 1392, 1.48],
  ['cycad', 1801, 1388, 1.13],
  ['stone', 1072, 1210, 1.17],
  ['treefern', 1392, 1510, 1.38],
  ['fern', 1375, 1453, 1.26],
  ['cycad', 1612, 1442, 1.18],
  ['conifer', 1137, 1003, 1.67],
  ['treefern', 1767, 978, 1.46],
  ['cycad', 1194, 1053, 1.2],
  ['horsetail', 1322, 1067, 1.13],
  ['horsetail', 1310, 1072, 0.72],
  ['horsetail', 1686, 993, 1.08],
  ['fiddlehead', 1351, 1107, 0.85],
  ['fiddlehead', 1826, 1210, 1.2],
  ['fiddlehead', 1262, 1310, 1.1],
  ['reeds', 1330, 1102, 0.9],
  ['reeds', 1377, 1017, 1.07],
  ['conifer', 1298, 932, 1.42],
  ['cycad', 1643, 1004, 1.05],
  ['treefern', 1449, 892, 1.22],
  ['stone', 1525, 1113, 0.93],
];

/**
 * Each row carries its kind, x, y and size in the same order as the foreground rows, and the Row
 * type rejects a misspelt kind. Neighbours are set close together on purpose of the layout: the
 * first two stand 31 units apart both ways, about 44 in a straight line. ISLETS draws on the
 * foreground and not on this list, so a mesa moved into the river gets no land of its own under
 * it.
 */
export const mesas: readonly Row[] = [
  ['mesa', 288, 1900, 1.9],
  ['mesa', 319, 1869, 1.2],
  ['mesa', 425, 1842, 1.53],
  ['mesa', 482, 1870, 0.8],
  ['mesa', 1030, 1708, 1.4],
  ['mesa', 1120, 1716, 1.68],
  ['mesa', 1212, 1778, 1.38],
  ['mesa', 1231, 1814, 0.81],
  ['mesa', 231, 2300, 1.9],
  ['mesa', 357, 2357, 1.35],
  ['mesa', 1055, 2317, 1.53],
  ['mesa', 1163, 2326, 1.15],
  ['mesa', 2379, 1610, 1.1],
  ['mesa', 2477, 1526, 1.21],
  ['mesa', 3631, 2073, 1.17],
];
