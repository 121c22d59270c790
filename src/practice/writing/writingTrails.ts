/** What a hand practises before it writes: lines and shapes on the paper's own box, one path a stroke. */
interface WritingTrail {
  /**
   * Upper and lower case are different ids here: "A" and "a" are two separate trails, so ids must
   * not be compared without regard to case.
   */
  id: string;
  symbol: string;
  en: string;
  /**
   * The words follow the direction and the order of the strokes in paths, so a change to one needs
   * a change to the other.
   */
  prompt: string;
  /**
   * Strokes stand in the order in which they are drawn, and each begins with its own M.
   * Coordinates are absolute, in the 300 by 250 box of the paper. Unlike the text from strokePath,
   * these have curves and no space before L, while growingLine cuts its text at " L".
   */
  paths: readonly string[];
}

/**
 * The order matters, since playWriting knows a trail only by its index and goes to the next one by
 * adding 1. With 6 trails on a page, the 18 entries fill pages 0 to 2: "rain" to "S", "road" to
 * "cross", "square" to "t". Inserting an entry shifts the index of those after it.
 */
export const WRITING_TRAILS: readonly WritingTrail[] = [
  { id: 'rain', symbol: '〣', en: 'Rain lines', prompt: 'Start at a dot. Draw down like falling rain.', paths: ['M70 45L70 190', 'M150 45L150 190', 'M230 45L230 190'] },
  { id: 'hill', symbol: '∩', en: 'Little hills', prompt: 'Go up and over each little hill.', paths: ['M35 190Q75 20 115 190Q155 20 195 190Q235 20 275 190'] },
  { id: 'circle', symbol: '○', en: 'Round and round', prompt: 'Follow the round trail back to the dot.', paths: ['M150 40C45 40 45 210 150 210C255 210 255 40 150 40'] },
  { id: 'A', symbol: 'A', en: 'Letter A', prompt: 'Up, then down. Add a bridge across.', paths: ['M75 200L150 40L225 200', 'M110 130L190 130'] },
  { id: 'M', symbol: 'M', en: 'Letter M', prompt: 'Up, down to the middle, up, then down.', paths: ['M65 200L65 45L150 140L235 45L235 200'] },
  { id: 'S', symbol: 'S', en: 'Letter S', prompt: 'Curve around, then curve the other way.', paths: ['M220 65C170 10 65 35 85 95C100 130 210 110 220 165C230 220 115 230 75 185'] },
  { id: 'road', symbol: '—', en: 'Across the road', prompt: 'Go from left to right along the road.', paths: ['M40 125L260 125'] },
  { id: 'wave', symbol: '∿', en: 'Water waves', prompt: 'Go up and down with the water.', paths: ['M25 125Q60 45 95 125T165 125T235 125L275 125'] },
  { id: 'zigzag', symbol: '⋀', en: 'Mountain trail', prompt: 'Climb each peak and come down.', paths: ['M30 200L90 50L150 200L210 50L270 200'] },
  { id: 'loops', symbol: '∞', en: 'Little loops', prompt: 'Curl around one loop, then the next.', paths: ['M40 180C10 45 155 45 130 150S255 230 260 65'] },
  { id: 'spiral', symbol: '◎', en: 'Snail trail', prompt: 'Follow the trail inward.', paths: ['M250 125C250 15 40 15 45 135S245 245 220 125S90 65 100 145Q125 195 165 140'] },
  { id: 'cross', symbol: '+', en: 'Crossing paths', prompt: 'Down first, then across.', paths: ['M150 40L150 210', 'M55 125L245 125'] },
  { id: 'square', symbol: '□', en: 'Little window', prompt: 'Follow four sides around the window.', paths: ['M70 45L230 45L230 205L70 205L70 45'] },
  { id: 'triangle', symbol: '△', en: 'Little roof', prompt: 'Up to the roof, down and across.', paths: ['M50 200L150 45L250 200L50 200'] },
  { id: 'a', symbol: 'a', en: 'Little a', prompt: 'Around first, then down beside it.', paths: ['M190 105C110 55 80 190 155 190Q190 190 190 105', 'M190 90L190 195'] },
  { id: 'm', symbol: 'm', en: 'Little m', prompt: 'Down, then up and over two humps.', paths: ['M55 95L55 190', 'M55 135C55 65 145 65 145 135L145 190', 'M145 135C145 65 235 65 235 135L235 190'] },
  { id: 's', symbol: 's', en: 'Little s', prompt: 'Curve one way, then the other.', paths: ['M215 90C160 35 70 75 105 125C130 155 215 125 210 175C195 215 110 215 85 175'] },
  { id: 't', symbol: 't', en: 'Little t', prompt: 'Down and curl, then cross the stem.', paths: ['M145 40L145 175Q145 215 195 190', 'M90 100L205 100'] },
];
