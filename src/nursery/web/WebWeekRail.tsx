/*
 * Lists the weeks as buttons with scene, number and theme, and marks the chosen one as pressed.
 * Weeks that `laterWeek` picks out get no button; a `WeekAppLink` closes the row instead. Choice
 * and locks belong to the caller, who passes `week` and `isLocked` and hears of a press through
 * `onPick`.
 */
import type { NurseryLanguage, NurseryWeek } from '../../content/nursery/activity';
import { NURSERY_WEEKS, nurseryTheme } from '../../content/nursery/plan';
import { laterWeek } from '../../shell/web/appWeeks';
import { Lock } from '../../shell/web/PlayIcon';
import { WeekAppLink } from '../../shell/web/WeekAppLink';
import { SmallWeekScene } from '../weeks/WeekScene';

interface WebWeekRailProps {
  weeks?: readonly NurseryWeek[];
  week: NurseryWeek;
  language: NurseryLanguage;
  /**
   * Called for locked weeks too, as their buttons are not disabled; the caller decides what a
   * locked week shows.
   */
  onPick: (week: NurseryWeek) => void;
  isLocked: (week: NurseryWeek) => boolean;
}

export function WebWeekRail({ weeks = NURSERY_WEEKS, week, language, onPick, isLocked }: WebWeekRailProps) {
  // Any language other than `en` gets the Hinglish words.
  const hi = language !== 'en';
  return (
    <nav className="week-rail" aria-label={hi ? 'Hafte' : 'Weeks'}>
      <div className="week-index">
        {weeks
          .filter((one) => !laterWeek(one))
          .map((one) => {
            const theme = nurseryTheme[one][language];
            // Needed twice: for the lock picture and for the label, which replaces the button's
            // content for screen readers and so must name the lock itself.
            const locked = isLocked(one);
            return (
              <button
                key={one}
                type="button"
                data-testid={`nursery-week-select-${one}`}
                aria-pressed={one === week}
                aria-label={`${hi ? 'Hafta' : 'Week'} ${one}, ${theme}${locked ? (hi ? ', band' : ', locked') : ''}`}
                onClick={() => onPick(one)}
              >
                <span className="week-scene">
                  <SmallWeekScene week={one} />
                </span>
                <span className="week-number">
                  {hi ? 'Hafta' : 'Week'} {one}
                </span>
                <span className="week-label">{theme}</span>
                {locked && <Lock />}
              </button>
            );
          })}
        <WeekAppLink compact />
      </div>
    </nav>
  );
}
