import { fingerprints } from './fingerprints';
import { lookAgain, pictureScenes } from './pictureBook';
import type { AuthoredScenePlan } from './scenePlan';

export const bridge: AuthoredScenePlan = {
  key: 'bridge',
  ...fingerprints.bridge,
  finish: lookAgain.english,
  atlas: 'bridge-scenes-v2.jpg',
  scenes: pictureScenes('bridge', [
    {
      range: [0, 1],
      title: 'The rain took the bridge',
      alt: 'After the rain only two broken ends of the bridge are left. Meher stands on one side of the brown river, and her best friend waves from the other.',
    },
    {
      range: [1, 2],
      title: 'Little things',
      alt: 'Joseph brings half a ladder, Zoya a short rope and Grandfather a green door. Meher shows them where to put everything.',
    },
    {
      range: [2, 3],
      title: 'One flat pebble',
      alt: 'The ladder, the door and the rope hang together over the water and wobble. The smallest boy pushes one flat pebble under the corner.',
    },
    {
      range: [3, 4],
      title: 'Who is there?',
      alt: 'Seen from above like a bird: Meher kneels in the middle of the bridge and knocks on the door that lies there. Everybody is behind her, and her friend runs to meet them.',
    },
  ]),
  atlasGrid: { columns: 2, rows: 2, cellAspectRatio: 2 },
};
