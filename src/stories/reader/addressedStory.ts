/** Which story an address of the reader means. */
import { findStoryById } from '../../content/stories/stories';
import type { StoryKind, StoryRecord } from '../../content/stories/story';
import { storyStorageId } from '../library';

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
const familyPrefix = /^family:/;

export function addressedStory({ id: address, kind: asked }: { id?: Param; kind?: Param }): AddressedStory {
  const id = first(address).replace(familyPrefix, '');
  const ofFamily = first(asked) === 'family' || familyPrefix.test(first(address));
  const builtIn = ofFamily ? undefined : findStoryById(id);
  const kind = ofFamily ? 'family' : (builtIn?.narrationKind ?? 'community');
  return { id, kind, storageId: storyStorageId({ id, narrationKind: kind }), builtIn };
}
