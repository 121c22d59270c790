/*
 * Checks that joinMp3 keeps only the sound frames, by wrapping an encoded recording in tags and a
 * note frame and joining it with a bare one.
 */
import { expect, test } from 'vitest';
import { encodeMp3 } from '../../tools/mp3';
import { joinMp3, mp3Frames } from './mp3Frames';

const sound = Uint8Array.from(encodeMp3(new Float32Array(22_050).fill(0.1), 44_100, 128));
const tags = (mark: string, size: number) => Uint8Array.from([...new TextEncoder().encode(mark), ...new Uint8Array(size - mark.length)]);
/** As other encoders begin: a silent frame with the length of the recording. */
const note = sound.slice(0, mp3Frames(sound)[0]!.end).fill(0, 4);
// Offset 21 lies past the four header bytes that were kept, within the stretch that isNote
// searches.
note.set(new TextEncoder().encode('Info'), 21);

test('recordings are joined without what tells players where each of them ends', () => {
  const id3 = tags('ID3', 10);
  const tagged = Uint8Array.from([...id3, ...note, ...sound, ...tags('TAG', 128)]);
  expect(mp3Frames(tagged)).toHaveLength(mp3Frames(sound).length + 1);
  expect(joinMp3([tagged, sound, tagged])).toEqual(Uint8Array.from([...sound, ...sound, ...sound]));
});
