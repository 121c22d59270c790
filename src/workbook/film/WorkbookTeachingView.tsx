import type { WorkbookScene } from '../../content/workbook/scenes';
import { Notice } from '../../ui/Notice';

interface WorkbookTeachingViewProps {
  activityId: string;
  scene: WorkbookScene;
  language: 'en' | 'hi';
  reduced?: boolean;
}

export const WorkbookTeachingView = ({ language }: WorkbookTeachingViewProps) => <Notice>{language === 'hi' ? 'आओ, देखकर समझें' : 'Let’s see how it works'}</Notice>;
