/*
 * Shows one card for each counting scene, with a mark on those credited in the records kept on
 * this device. The family scope decides whose records are read, and the focus of the screen
 * decides when. Each card links to the nursery route with an id made from its scene.
 */
import { useIsFocused } from 'expo-router';
import { useWindowDimensions } from 'react-native';
import { useAccount } from '../../account/AccountProvider';
import { familyScope } from '../../account/family';
import { useLoad } from '../../api/useLoad';
import { nurseryLanguage } from '../../content/nursery/plan';
import { CountingArt } from '../counting/CountingArt';
import { readCountingWeek } from '../counting/records';
import { countingScenes, countingTitle, sceneNames } from '../counting/scenes';
import { CardRoom } from './CardRoom';
import { ShelfCard } from './ShelfCard';

const cards = {
  parcels: { art: 'parcels', paper: '#DEEDE5' },
  cups: { art: 'cup', paper: '#F7E6CC' },
  drums: { art: 'drum', paper: '#E8E1EC' },
} as const;

/** The three scenes of counting to three; what was counted on this device is marked. */
export function CountingCards() {
  // Below 600 the cards stand in two rows, which gives `CardRoom` 3 / 2 rounded up, so 2 columns;
  // wider windows have one row of 3.
  const { width } = useWindowDimensions();
  const account = useAccount();
  const family = familyScope(account);
  const language = nurseryLanguage(account.profileLanguage);
  const kept = family && !account.previewClassLevel;
  // Null while the screen is out of focus, in a preview or without a family. A key exists only
  // when there is a family, and the `family!` in the loader rests on that.
  const key = useIsFocused() && kept ? [family.owner, family.child].join('/') : null;
  const { value: records } = useLoad(key, () => readCountingWeek(family!.owner, family!.child));
  // Stands after the hooks, as React needs the same hooks in the same order on every render.
  if (!family) return null;
  return (
    <div className="week-counting">
      <h3>{countingTitle[language]}</h3>
      <CardRoom cards={countingScenes.length} rows={width < 600 ? 2 : 1}>
        {countingScenes.map((scene) => (
          <ShelfCard
            key={scene}
            title={sceneNames[language][scene]}
            art={
              <span className="counting-art" style={{ background: cards[scene].paper }}>
                <CountingArt kind={cards[scene].art} height="100%" />
              </span>
            }
            href={{ pathname: '/nursery/[id]', params: { id: `counting-three-${scene}` } }}
            done={records?.[scene].credited ?? false}
            hi={language !== 'en'}
            testID={`nursery-counting-${scene}`}
          />
        ))}
      </CardRoom>
    </div>
  );
}
