import { useEffect, useEffectEvent, type ReactNode } from 'react';
import { SvgFromXml } from 'react-native-svg';
import { useLoad } from '../../api/useLoad';

interface InlineSceneProps {
  name: string;
  onError: () => void;
  /** Shown when there is no such drawing. */
  children: ReactNode;
}

/** A scene that the app carries as text. */
export function InlineScene({ name, onError, children }: InlineSceneProps) {
  const { value, failure } = useLoad('scenes', () => import('../../../generated/media/storySceneSvgs'));
  const fail = useEffectEvent(onError);
  useEffect(() => {
    if (failure) fail();
  }, [failure]);
  if (!value) return null;
  const drawing = value.storySceneSvgs[name];
  return drawing ? <SvgFromXml xml={drawing} width="100%" height="100%" onError={onError} /> : children;
}
