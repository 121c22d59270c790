import type { VisualPart } from '../content/visualPart';
import { DiscoveryVisual } from '../scenes/DiscoveryVisual';
import { Toy } from '../ui/lesson/Toy';

interface StepPicturesProps {
  parts?: readonly VisualPart[];
  height: number;
}

/** What a step shows. Two pictures share the room of a large one: the words below them stay in sight. */
export const StepPictures = ({ parts = [], height }: StepPicturesProps) => (
  <Toy>
    <DiscoveryVisual parts={parts} maxImageHeight={parts.length > 1 ? Math.min(height, 140) : height} />
  </Toy>
);
