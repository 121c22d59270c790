/*
 * Picks the component that fits the kind of a step and renders it with the step's spec, inside a
 * context that hands language and disabled down to the shared texts and buttons. The answer comes
 * back through onSubmit, which is passed on untouched; nothing is judged here.
 */
import type { ComponentType } from 'react';
import type { InteractionKind } from '../../content/workbook/interaction';
import { Answering, type AnsweringProps } from './answering';
import { BuildCounts } from './kinds/BuildCounts';
import { ChooseParts } from './kinds/ChooseParts';
import { ConstructShapes } from './kinds/ConstructShapes';
import { GivePlaces } from './kinds/GivePlaces';
import { ObservePlant } from './kinds/ObservePlant';
import { PointAtPlant } from './kinds/PointAtPlant';
import { PutInOrder } from './kinds/PutInOrder';
import { ShareToys } from './kinds/ShareToys';
import { TraceWater } from './kinds/TraceWater';
import { WatchFold } from './kinds/WatchFold';

/**
 * The Record type asks for an entry for each InteractionKind, so a newly added kind doesn't
 * compile until it has a component here.
 */
const kinds: Readonly<Record<InteractionKind, ComponentType<AnsweringProps>>> = {
  plant: PointAtPlant,
  parts: ChooseParts,
  order: PutInOrder,
  trace: TraceWater,
  allocation: ShareToys,
  pairing: GivePlaces,
  'fold-observe': WatchFold,
  construct: ConstructShapes,
  build: BuildCounts,
  observation: ObservePlant,
};

interface WorkbookInteractionViewProps extends Omit<AnsweringProps, 'parentUnlocked'> {
  language: string;
  /** Nothing may be answered now. */
  disabled: boolean;
  /** A new key gives a clean slate. */
  attemptKey: string;
  parentUnlocked?: boolean;
}

/** Where a child answers a step. */
export function WorkbookInteractionView({ spec, language, disabled, attemptKey, parentUnlocked = false, onSubmit }: WorkbookInteractionViewProps) {
  // The step and the attempt are joined into the key below, so a change of either remounts the
  // component and drops what was entered.
  const Kind = kinds[spec.kind];
  return (
    <Answering value={{ language, disabled }}>
      <Kind key={`${spec.stepId} ${attemptKey}`} spec={spec} parentUnlocked={parentUnlocked} onSubmit={onSubmit} />
    </Answering>
  );
}
