import { sharedIdea, type ClassTwoModel, type NumberIdea } from '../../content/weekly/littleIdeas';
import { activityPlace } from '../../content/weekly/place';
import { TeachingAnimation } from '../teaching/TeachingAnimation';
import { ClassTwoCard } from './ClassTwoCard';
import { FirstSoundCard } from './FirstSoundCard';
import { NumberCard } from './NumberCard';
import { PatternCard } from './PatternCard';
import { PlantCards } from './PlantCards';
import { SharingCard } from './SharingCard';

interface WeeklyTeachingModelProps {
  activity: { id: string; language: 'en' | 'hi' };
  /** The child’s class. */
  grade: string;
  /** The idea that is looked at now, where the activity has several. */
  model?: ClassTwoModel;
  numberKind?: NumberIdea;
  /** Little room is left. */
  compact?: boolean;
}

/** Shows the idea of an activity before its questions, with numbers and things of its own. Nothing where no model fits. */
export function WeeklyTeachingModel({ activity: { id, language }, grade, model, numberKind, compact = false }: WeeklyTeachingModelProps) {
  if (numberKind === 'sharing') return <SharingCard />;
  if (model) return <ClassTwoCard model={model} language={language} />;
  const place = activityPlace(id);
  switch (sharedIdea(id)) {
    case 'first-sounds':
      return <FirstSoundCard language={language} />;
    case 'pattern':
      return <PatternCard week={place!.week} grade={grade} language={language} />;
    case 'plant':
      return <PlantCards compares={grade === 'class-1' || grade === 'class-2'} language={language} />;
    case 'shadow':
      return <TeachingAnimation kind="shadow" language={language} />;
  }
  // The next idea of the same kind leaves the film running.
  if (numberKind && numberKind !== 'sequence') return <TeachingAnimation key={`${id}/${numberKind}`} kind={numberKind} language={language} />;
  if (['nursery', 'lkg', 'ukg', 'class-1'].includes(grade) && place?.slot === 'numbers') {
    return <NumberCard kind={numberKind ?? 'count'} language={language} compact={compact} />;
  }
  return null;
}
