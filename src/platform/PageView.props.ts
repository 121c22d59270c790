import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type PageSource =
  | { html: string }
  /** A packaged page: what `require` gives for its file. */
  | { file: number }
  | { uri: string; headers?: Record<string, string> };

export interface PageHandle {
  /** Runs a script text in the page. */
  run(script: string): void;
}

/** The page's file could not be had, the page could not be opened, or the system took it away. */
export type PageFailure = 'missing' | 'unopened' | 'ended';

export interface PageViewProps {
  source: PageSource;
  /** Shown until the page draws. */
  background: string;
  scrolls?: boolean;
  /** Whether the page sounds by itself, as it does when this is absent, only once it was touched, or never. */
  sound?: 'unasked' | 'touched' | 'never';
  /** Asked for every other address that the page leads to: whether it may open inside the view. */
  mayOpen?: (address: string) => boolean;
  onMessage?: (text: string) => void;
  onLoad?: () => void;
  onFail?: (failure: PageFailure) => void;
  label?: string;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<PageHandle>;
}
