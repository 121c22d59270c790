import type { ReactNode } from 'react';
import { SvgFromXml } from 'react-native-svg';
import { storySceneSvgs } from '../../../generated/media/storySceneSvgs';

interface InlineSceneProps {
  name: string;
  onError: () => void;
  /** Shown when there is no such drawing. */
  children: ReactNode;
}

/** A scene that the app carries as text. Those texts are long, so this module is loaded only when a picture is missing. */
export default function InlineScene({ name, onError, children }: InlineSceneProps) {
  const drawing = storySceneSvgs[name];
  return drawing ? <SvgFromXml xml={drawing} width="100%" height="100%" onError={onError} /> : children;
}
