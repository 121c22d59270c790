/*
 * Shares one mute switch for touch sounds through a React context; it is kept in memory only and
 * starts with sounds on.
 */
import { createContext, use, useState, type ReactNode } from 'react';

interface TapFeedback {
  /** True silences the sounds of things that are touched. */
  muted: boolean;
  toggle: () => void;
}

/**
 * What a component gets without a provider above it: silence, and a toggle that does nothing.
 */
const Context = createContext<TapFeedback>({ muted: true, toggle: () => undefined });

export const useTapFeedback = () => use(Context);

export function TapFeedbackProvider({ children }: { children: ReactNode }) {
  const [muted, setMuted] = useState(false);
  return <Context value={{ muted, toggle: () => setMuted((now) => !now) }}>{children}</Context>;
}
