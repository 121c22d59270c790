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
  reload(): void;
}

export interface PageViewProps {
  source: PageSource;
  /** Shown until the page draws. */
  background: string;
  /** Runs in the page before its own scripts. */
  before?: string;
  scrolls?: boolean;
  /** Says which addresses besides the page itself may open inside the view. */
  mayOpen?: (address: string) => boolean;
  onMessage?: (text: string) => void;
  onLoad?: () => void;
  onFail?: () => void;
  label?: string;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<PageHandle>;
}
