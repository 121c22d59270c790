import { Link, type Href } from 'expo-router';
import type { ComponentProps, ReactNode } from 'react';

interface PlayLinkProps {
  href: Href;
  /** Leads back to a page that is still open below this one. */
  back?: boolean;
  className: string;
  label?: string;
  testID?: string;
  children: ReactNode;
}

/** The router names its own press beside the click that a browser knows. */
const Anchor = ({ onPress: _, ...props }: ComponentProps<'a'> & { onPress?: unknown }) => <a {...props} />;

/** A link of the web edition: it opens in the page, and in a tab of its own for whoever asks the browser for one. */
export const PlayLink = ({ href, back = false, className, label, testID, children }: PlayLinkProps) => (
  <Link href={href} push={!back} dismissTo={back} asChild>
    <Anchor className={className} aria-label={label} data-testid={testID} draggable={false}>
      {children}
    </Anchor>
  </Link>
);
