/*
 * Builds the function that turns a text into a clip that can be played. The recordings are asked
 * first, and only a missing recording leads on to the narration service, where the sentences are
 * fetched side by side and joined into one clip. The session's right to sound is checked at the
 * start, before the service is asked and again before the clip is handed over, so a session that
 * ended while waiting gets an error and no audio.
 */
import { lessonSpeechSegments } from '../../audio/lesson/lessonSpeech';
import { getLessonNarration } from '../../audio/served/lessonNarration';
import type { CompanionId } from '../../content/companions';
import type { WorkbookLanguage } from '../../content/workbook/narration';
import { WORKBOOK_EDITION, WORKBOOK_RECORDING_EDITION } from '../../content/workbook/steps';
import { joinMp3 } from '../../lib/mp3Frames';
import { sha256Utf8 } from '../../lib/sha256';
import { digestOf, type WorkbookClip } from './clip';
import { loadBundledWorkbookRecording } from './recordings';
import type { WorkbookAudio } from './workbookAudio';

/** The service speaks one sentence at a time. A text that isn't all spoken stays whole, and is refused as such. */
function sentencesOf(text: string) {
  const sentences = lessonSpeechSegments(text);
  // Segments `Yes.` and `Look here.` rebuild `Yes. Look here.` and go out as two. Had the text two
  // spaces between them, the join would differ and the text would go out as one.
  return sentences.join(' ') === text ? sentences : [text];
}

/** Fetches what a session says: a reviewed recording where there is one, else the companion's sentences, joined. */
export function createSharedWorkbookLoader(owner: string, child: string, authorized: () => boolean): WorkbookAudio['loadSaved'] {
  async function loadServed(text: string, language: WorkbookLanguage, companion: CompanionId, signal: AbortSignal): Promise<WorkbookClip> {
    // The results keep the order of the sentences, whichever arrives first, and one failure fails
    // the whole clip.
    const sentences = await Promise.all(
      sentencesOf(text).map((sentence) =>
        getLessonNarration(sentence, companion, language, { 'X-Tembari-Child': child }, signal, {
          audioPolicy: 'saved_first_dynamic',
          authoredAudio: { feature: 'workbook', contentScope: 'workbook', authorizationScope: `${owner}/${child}` },
        }),
      ),
    );
    const [first, ...others] = sentences;
    const { voice_revision: voiceRevision, audio_sha256 } = first!.identity;
    if (others.some(({ identity }) => identity.voice_revision !== voiceRevision)) throw new Error('workbook_sequence_voice_mismatch');
    // A single sentence keeps its bytes and the digest served with them. Joining makes new bytes,
    // so the digest is then taken afresh.
    const bytes = others.length ? joinMp3(sentences.map((sentence) => sentence.bytes)) : first!.bytes;
    return {
      bytes,
      text,
      language,
      companion,
      workbookEdition: WORKBOOK_EDITION,
      recordingEdition: WORKBOOK_RECORDING_EDITION,
      voiceRevision,
      provider: 'elevenlabs',
      audioSha256: others.length ? digestOf(bytes) : audio_sha256,
      textSha256: sha256Utf8(text),
      source: 'saved',
      generationPerformed: sentences.some(({ generationPerformed }) => generationPerformed),
    };
  }

  return async (text, language, companion, signal) => {
    const check = () => {
      if (signal.aborted || !authorized()) throw new Error('workbook_cancelled');
    };
    check();
    let clip: WorkbookClip;
    try {
      clip = await loadBundledWorkbookRecording(text, language, companion, signal);
    } catch (error) {
      // An ambiguous or damaged recording is thrown on from here; the service doesn't cover for
      // it.
      if (!(error instanceof Error) || error.message !== 'workbook_recording_missing') throw error;
      check();
      clip = await loadServed(text, language, companion, signal);
    }
    check();
    return clip;
  };
}
