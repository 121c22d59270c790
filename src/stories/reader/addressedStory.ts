/** Which story an address of the reader means. */
import { findStoryById } from '../../content/stories/stories';
import type { StoryKind, StoryRecord } from '../../content/stories/story';
import { familyPrefix, storyStorageId } from '../library';

type Param = string | string[] | undefined;

export interface AddressedStory {
  id: string;
  kind: StoryKind;
  /** Names its bookmark and its copy on the device. */
  storageId: string;
  /** The row that the app carries; a family's own story has none. */
  builtIn?: StoryRecord;
}

const first = (param: Param) => (Array.isArray(param) ? param[0] : param) ?? '';

export function addressedStory({ id: address, kind: asked }: { id?: Param; kind?: Param }): AddressedStory {
  const written = first(address);
  const prefixed = written.startsWith(familyPrefix);
  const id = prefixed ? written.slice(familyPrefix.length) : written;
  const ofFamily = prefixed || first(asked) === 'family';
  const builtIn = ofFamily ? undefined : findStoryById(id);
  const kind = ofFamily ? 'family' : (builtIn?.narrationKind ?? 'community');
  return { id, kind, storageId: storyStorageId({ id, narrationKind: kind }), builtIn };
}
