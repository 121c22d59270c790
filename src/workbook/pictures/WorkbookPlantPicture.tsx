/*
 * Chooses the plant that a question is about: the flowering one of `PlantDiagram`, or a branching
 * one with its own label. In both, the parts can be pointed at only when `question` is set, and
 * `onPart` is handed on to them.
 */
import { PlantDiagram } from './PlantDiagram';
import { PlantParts, type PlantPart } from './plants/PlantParts';
import { PlantSquare } from './plants/PlantSquare';

interface WorkbookPlantPictureProps {
  /** A plant that the child has never seen. */
  fresh?: boolean;
  /** The parts can be pointed at. */
  question?: boolean;
  language?: string;
  onPart?: (part: PlantPart) => void;
}

/**
 * These places fit the branching plant only. `PlantDiagram` has its own for the other.
 */
const places = { roots: [19, 62, 61, 33], stem: [41, 29, 16, 33], leaves: [16, 10, 70, 22] } as const;

/** The plant of a question. */
export function WorkbookPlantPicture({ fresh = false, question = false, language = 'en', onPart }: WorkbookPlantPictureProps) {
  if (!fresh) return <PlantDiagram transfer question={question} language={language} onPart={onPart} />;
  const label = language === 'hi' ? 'अलग झाड़ी का कटाव चित्र; भागों पर उँगली रख सकते हैं।' : 'A different branching plant cutaway. You may point to a part.';
  return (
    <PlantSquare plant="branching" label={label}>
      {question && <PlantParts places={places} language={language} onPart={onPart} />}
    </PlantSquare>
  );
}
