/** What the toys sound like, by the recording that each of them shares with its kind. */
const materialWords = {
  'record-water': 'milk kettle jug bucket mug tap bottle',
  'record-drop': 'tea coconut lime lemon',
  'material-glass': 'glass jar marble',
  'material-plate': 'cup plate bowl',
  'material-metal': 'spoon scale lid bell wheel',
  'material-pot': 'pan tiffin pump',
  'material-soft': 'egg bread butter idli dosa roti mango apple guava pear carrot beet onion tomato chilli banana ball seed',
  'record-shaker': 'rice dal peas corn sack',
  'material-cloth': 'bag sock cap towel',
  'material-paper': 'book ticket flag kite leaf',
  'material-wood': 'pencil chalk eraser stick top spool basket windmill',
  'record-dog': 'dog',
  'record-rooster': 'hen',
  'record-bird': 'chick flower',
  'record-traffic': 'car bus auto train cycle',
  'record-steps': 'shoe',
  'material-bell': 'clock',
  'record-bubbles': 'soap straw',
  'record-drum': 'drum',
  'material-tin': 'pot',
} as const;

/** Four strokes: a drum, and three notes that rise. The tune of the street is played on the first of these. */
export const danceClips = ['dance-0', 'dance-1', 'dance-2', 'dance-3'] as const;

export type Effect = keyof typeof materialWords | (typeof danceClips)[number];

export const objectClips: ReadonlyMap<string, Effect> = new Map(
  Object.entries(materialWords).flatMap(([clip, words]) => words.split(' ').map((word): [string, Effect] => [word, clip as Effect])),
);

/** The tune that is heard while a child chooses: half tones above its lowest note, and rests. */
export const pickerNotes = [
  0, 7, 12, 7, 4, null, 2, 7,
  5, 9, 12, null, 9, 5, 7, null,
  0, 4, 7, 12, 14, null, 12, 7,
  5, 2, 7, 4, 2, null, 0, null,
] as const;
