/** What the reports of a player prove: that the right recordings sound, each in its turn and to its end. */
import type { AudioStatus } from 'expo-audio';
import type { PlaylistStatus } from '../../platform/playlist';
import type { Heard } from './player';

/**
 * Rules out NaN, infinity and negative times.
 */
const isPlace = (seconds: number) => Number.isFinite(seconds) && seconds >= 0;

const checkDevice = ({ error, mediaServicesDidReset }: { error?: unknown; mediaServicesDidReset?: boolean }) => {
  if (error || mediaServicesDidReset) throw new Error('workbook_playback_interrupted');
};

type ClipStatus = Pick<AudioStatus, 'currentTime' | 'playing' | 'isBuffering' | 'didJustFinish' | 'error' | 'mediaServicesDidReset'>;

/**
 * The furthest place lives in this closure, so each playback needs a follower of its own.
 * Positions 0, 0.5, 0.3 and 0.6 count as moved only at 0.5 and 0.6.
 */
export function followClip() {
  let furthest = 0;
  return (status: ClipStatus): Heard => {
    checkDevice(status);
    const { currentTime, playing, isBuffering, didJustFinish: ended } = status;
    if (!isPlace(currentTime)) {
      // A useless position is passed over while the clip goes on, but an end can't be accepted
      // without a real one.
      if (ended) throw new Error('workbook_invalid_position');
      return {};
    }
    const moved = currentTime > furthest;
    furthest = Math.max(furthest, currentTime);
    const sounding = playing && !isBuffering && !ended;
    return { moved, ended, progress: ended || sounding ? { playing: sounding, positionMs: currentTime * 1000 } : undefined };
  };
}

export function followSequence(recordings: number) {
  const last = recordings - 1;
  // Nothing has sounded yet, so the first recording that may sound is 0. With two recordings the
  // only way is from -1 to 0 to 1; a jump to 1 or a return to 0 throws.
  let heard = -1;
  let furthest = 0;
  return (status: PlaylistStatus, paused: boolean): Heard => {
    checkDevice(status);
    const { currentIndex: segmentIndex, currentTime, playing, isBuffering, didJustFinish } = status;
    const known = Number.isInteger(segmentIndex) && segmentIndex >= 0 && segmentIndex <= last;
    if (!known || status.trackCount !== recordings) throw new Error('workbook_sequence_invalid_index');
    if (status.loop !== 'none') throw new Error('workbook_sequence_loop_not_allowed');
    if (!isPlace(currentTime)) throw new Error('workbook_invalid_position');
    const positionMs = currentTime * 1000;
    if (didJustFinish) {
      if (paused) throw new Error('workbook_playback_interrupted');
      // Being at the last recording isn't enough, it must also have been reported as sounding.
      // With two recordings, an end at index 1 while only 0 was heard is refused.
      if (segmentIndex !== last || heard !== last) throw new Error('workbook_sequence_incomplete');
      return { ended: true, progress: { playing: false, positionMs, segmentIndex } };
    }
    // A recording that is paused or still buffering doesn't count as heard.
    if (!playing || isBuffering) return {};
    if (segmentIndex !== heard && segmentIndex !== heard + 1) throw new Error('workbook_sequence_order_unverified');
    // Both lines compare with the old index, so it is updated after them. Going from 3.2 seconds
    // in one recording to 0 in the next counts as moved and starts the furthest place again at 0;
    // otherwise the next one would seem to stand still until 3.2.
    const moved = segmentIndex > heard || currentTime > furthest;
    furthest = segmentIndex > heard ? currentTime : Math.max(furthest, currentTime);
    heard = segmentIndex;
    return { moved, progress: { playing: true, positionMs, segmentIndex } };
  };
}
