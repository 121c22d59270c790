import type { ReactNode } from 'react';
import { both } from '../../content/workbook/bothLanguages';
import { PlantParts, type PlantPart } from './plants/PlantParts';
import { PlantSquare } from './plants/PlantSquare';
import { Water } from './plants/Water';

interface PlantDiagramProps {
  /** How far the water is on its way; see `PLANT_MODEL_MS`. */
  elapsed?: number;
  /** Another plant, with a flower, on which children show what they know. */
  transfer?: boolean;
  /** The parts can be pointed at. */
  question?: boolean;
  /** Arrows tell the way that the water has gone. */
  still?: boolean;
  onPart?: (part: PlantPart) => void;
  language?: string;
  description?: string;
  /** Lies over the picture. */
  children?: ReactNode;
}

const descriptions = {
  model: both(
    'Cutaway plant model: water moves from damp soil into roots, up the stem and to leaves.',
    'पौधे का कटाव चित्र। पानी नम मिट्टी से जड़ में, फिर तने में ऊपर और पत्तियों तक जाता है।',
  ),
  flowering: both(
    'A different flowering plant. Roots below soil, stem above and leaves at the sides.',
    'अलग फूल वाला पौधा। जड़ें मिट्टी के नीचे, तना ऊपर और पत्तियाँ किनारों पर हैं।',
  ),
};

const places = { roots: [28, 63, 45, 30], stem: [44, 46, 15, 17], leaves: [26, 17, 50, 28] } as const;

/** A plant that is cut open, and the water on its way through it. */
export function PlantDiagram({
  elapsed = 0,
  transfer = false,
  question = false,
  still = false,
  onPart,
  language = 'en',
  description,
  children,
}: PlantDiagramProps) {
  const plant = transfer ? 'flowering' : 'model';
  return (
    <PlantSquare
      plant={plant}
      label={description || descriptions[plant][language === 'hi' ? 'hi' : 'en']}
      water={!transfer && <Water elapsed={elapsed} still={still} />}
    >
      {question && <PlantParts places={places} language={language} onPart={onPart} />}
      {children}
    </PlantSquare>
  );
}
