/*
 * Shows four apples as already shared out between two friends, with a note on how to give them out
 * one at a time.
 */
import type { LearningScene } from '../../content/learningScene';
import { Card } from '../../ui/Card';
import { ChildScene } from '../ChildScene';
import { ModelNote } from './ModelCard';

/**
 * The note below says these numbers in words, 2 + 2 = 4 apples and two for each friend, so the
 * counts and the note must change together.
 */
const shared: LearningScene = {
  kind: 'groups',
  uniformUnits: true,
  groups: [
    { object: 'apple', count: 2, label: 'Friend 1' },
    { object: 'apple', count: 2, label: 'Friend 2' },
  ],
};

export const SharingCard = () => (
  <Card>
    <ChildScene scene={shared} />
    <ModelNote>Give four apples to two friends, one at a time. Both friends get two.</ModelNote>
  </Card>
);
