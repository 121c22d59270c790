import { useEffect } from 'react';
import { useAppLanguage } from '../../ui/AppLanguage';
import { WEEK_APP_URL } from './appWeeks';

interface WeekAppLinkProps {
  /** The child has just finished the last week of the web edition. */
  completed?: boolean;
  /** As the last one in a row of weeks. */
  compact?: boolean;
}

/** Invites a family to go on with its weeks on the phone. */
export function WeekAppLink({ completed = false, compact = false }: WeekAppLinkProps) {
  const { t } = useAppLanguage();
  if (compact) {
    return (
      <a id="week-app-link" className="tw-app-week-link" href={WEEK_APP_URL}>
        <span>{t('Week 3 onwards')}</span>
        <span>{t('In the app')} ↗</span>
      </a>
    );
  }
  return (
    <aside id="week-app-invitation" className="tw-app-week-note">
      <img src="/tembari-app/varumi.webp" alt="" width={54} height={54} />
      <h3>{t(completed ? 'You finished Week 2' : 'Week 3 continues in the app')}</h3>
      {completed && <p>{t('Join Varumi in the Tembari app for Week 3.')}</p>}
      <a href={WEEK_APP_URL}>
        {t('Continue in the app')} <span aria-hidden>↗</span>
      </a>
    </aside>
  );
}

/** Sends a visitor on to the phone. The page takes this one's place in the history, so that “Back” doesn't fall into it again. */
export function WeekAppRedirect() {
  useEffect(() => {
    // The router first notes this screen in the history, or the one before it would be replaced.
    const leaving = setTimeout(() => window.location.replace(WEEK_APP_URL), 50);
    return () => clearTimeout(leaving);
  }, []);
  return (
    <main className="tw-app-week-fallback">
      <WeekAppLink />
    </main>
  );
}
