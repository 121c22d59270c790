/** The clips that lessons name by a media path. */
import type { VideoSource } from 'expo-video';

export const DISCOVERY_FILMS: ReadonlyMap<string, VideoSource> = new Map<string, VideoSource>([
  ['/assets/real-media/sparrow-video.mp4', require('../../assets/discovery/media/sparrow-video.mp4')],
]);
