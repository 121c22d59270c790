import { useLearningSizes } from './LearningVisual';
import { CountingGroups, ObjectGroups } from './ObjectGroups';

interface CountedGroupsProps {
  object: string;
  groups: readonly number[];
  container?: 'basket' | 'group';
  compact: boolean;
  interactive: boolean;
}

const names = { basket: 'Basket', group: 'Group' };

/** Groups of one thing. While a child counts, each thing keeps a mark. */
export function CountedGroups({ object, groups, container, compact, interactive }: CountedGroupsProps) {
  const { main = 128, choice = 64, count = compact ? 36 : 52 } = useLearningSizes() ?? {};
  const alone = groups.length === 1 && groups[0] === 1;
  const size = alone ? (compact ? Math.min(choice, 64) : main) : compact ? Math.min(count, 36) : count;
  const Groups = interactive ? CountingGroups : ObjectGroups;
  const named = groups.map((many, index) => ({ object, count: many, ...(container && { label: `${names[container]} ${index + 1}` }) }));
  const small = compact && !container;
  // An answer that is one thing has its button for a box.
  const boxed = container === 'basket' ? 'basket' : small && alone ? undefined : 'box';
  return <Groups groups={named} sizeOf={() => size} bare={small} boxed={boxed} />;
}
