import type { ReactNode } from 'react';
import { useAppLanguage } from '../../ui/AppLanguage';

interface WebOpeningProps {
  title: string;
  art?: string;
  /** Inside a page that has a heading of its own. */
  compact?: boolean;
  inline?: boolean;
  problem?: string;
  actions?: ReactNode;
  detail?: string;
}

/** What the web edition shows while something opens, or that it could not. Never part of the phone app. */
export function WebOpening({ title, art = '/tembari-app/home-worlds.webp', compact = false, inline = false, problem, actions, detail }: WebOpeningProps) {
  const { translate } = useAppLanguage();
  const inside = compact || inline;
  const Title = inside ? 'h2' : 'h1';
  const sentence = problem ?? detail;
  return (
    <section id={inline ? 'web-opening' : undefined} className={inline ? 'tw-opening tw-opening-inline' : 'tw-opening'}>
      <link rel="stylesheet" href="/tembari-app/web-loading.css" />
      {!inside && (
        <header>
          <img src="/tembari-app/logo.svg" alt="Tembari" width={128} height={34} />
        </header>
      )}
      <div role={problem ? 'alert' : 'status'} aria-live={problem ? 'assertive' : 'polite'}>
        <Title>{translate(title)}</Title>
        {sentence && <p>{translate(sentence)}</p>}
      </div>
      {!problem && <div className="tw-opening-track" aria-hidden />}
      {actions}
      <img className="tw-opening-art" src={art} alt="" draggable={false} />
    </section>
  );
}
