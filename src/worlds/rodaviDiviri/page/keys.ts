import { answerMapKeys } from '../../../lib/page/mapKeys';
import type { SheetView } from './view';

export const closer = 1.19;

/** The sheet for keyboards, mouse wheels and touchpads. */
export const answerKeys = (field: HTMLElement, { camera }: SheetView, mayPlay: () => boolean, changed: () => void) =>
  answerMapKeys(field, window, { camera, mayPlay, arrow: 76, zooms: { '+': closer, '-': 1 / closer }, wheelZooms: 0.006, changed });
