import { View } from 'react-native';
import type { WorkbookScene } from '../../content/workbook/scenes';
import { workbookDescription } from '../../content/workbook/specs';

interface WorkbookConceptPictureProps {
  scene: WorkbookScene;
  teaching?: boolean;
  mediaPositionMs?: number;
  language?: string;
}

export const WorkbookConceptPicture = ({ scene, language = 'en' }: WorkbookConceptPictureProps) => (
  <View accessible role="img" aria-label={workbookDescription(scene, language)} style={{ height: 180, borderRadius: 20, backgroundColor: '#E1EEFA' }} />
);
