/*
 * Draws one card of a shelf in one of three states: locked, open or finished. Whether `href` is
 * given decides between a disabled button and a link, and both share the same picture and caption.
 */
import type { Href } from 'expo-router';
import type { ReactNode } from 'react';
import { Lock, PlayIcon } from '../../shell/web/PlayIcon';
import { PlayLink } from '../../shell/web/PlayLink';

interface ShelfCardProps {
  title: string;
  art: ReactNode;
  /** Where it leads; a card without one is locked. */
  href?: Href;
  /**
   * Has no effect on a card without `href`; a locked card shows its lock even when done.
   */
  done: boolean;
  hi: boolean;
  testID: string;
}

export function ShelfCard({ title, art, href, done, hi, testID }: ShelfCardProps) {
  const finished = done && href !== undefined;
  const content = (
    <>
      <span className="week-card-art">{art}</span>
      <span className="week-card-caption">
        <b>{title}</b>
        {finished ? <span aria-hidden>✓</span> : href === undefined ? <Lock /> : <PlayIcon name="arrow" />}
      </span>
    </>
  );
  if (href === undefined) {
    return (
      <button type="button" disabled aria-disabled className="week-card" aria-label={`${title}${hi ? ', band' : ', locked'}`} data-testid={testID}>
        {content}
      </button>
    );
  }
  // The tick is hidden from screen readers, so the label has to say that the card is finished.
  return (
    <PlayLink
      href={href}
      className={finished ? 'week-card week-card-done' : 'week-card'}
      label={`${title}${finished ? (hi ? ', poora' : ', finished') : ''}`}
      testID={testID}
    >
      {content}
    </PlayLink>
  );
}
