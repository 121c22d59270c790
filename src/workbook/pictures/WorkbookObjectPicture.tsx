/*
 * Shows an object of the workbook by its kind, either as painted artwork or as an SVG drawing.
 */
import { SvgXml } from 'react-native-svg';
import { ActivityObjectArtwork } from '../../scenes/artwork/ActivityObjectArtwork';
import { hasActivityArtwork } from '../../scenes/artwork/sheets';
import { objectKind, workbookObjectSvg } from './objects/workbookObjectSvg';

interface WorkbookObjectPictureProps {
  kind: string;
  size?: number;
  /** Of a shape card. */
  color?: string;
  /** Off where a painted picture may stand in for the drawing. */
  vectorOnly?: boolean;
}

export function WorkbookObjectPicture({ kind, size = 84, color, vectorOnly = true }: WorkbookObjectPictureProps) {
  const known = objectKind(kind);
  // A colour always leads to the drawing, since the artwork is not given one. The drawing gets the
  // kind as it came, not the result of `objectKind`.
  if (!vectorOnly && !color && hasActivityArtwork(known)) return <ActivityObjectArtwork kind={known} size={size} />;
  return <SvgXml xml={workbookObjectSvg(kind, color)} width={size} height={size} />;
}
