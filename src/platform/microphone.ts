import { AudioModule, getRecordingPermissionsAsync, RecordingPresets, requestRecordingPermissionsAsync, setAudioModeAsync } from 'expo-audio';
import { File } from 'expo-file-system';
import { Platform } from 'react-native';

export interface MicrophoneStatus {
  recording: boolean;
  /** In dBFS; undefined where the device doesn't tell. */
  level?: number;
  /** The device took the microphone away. */
  lost: boolean;
}

export interface Recording {
  size: number;
  /** The media type of its bytes. */
  type: string;
  read(): Promise<Uint8Array>;
}

/** The microphone for one recording. Preparing and stopping may never answer; closing always helps. */
export interface Microphone {
  prepare(): Promise<void>;
  start(): void;
  status(): MicrophoneStatus;
  onLost(listen: () => void): () => void;
  stop(): Promise<void>;
  recording(): Recording | null;
  /** Lets the device go, whatever it is doing, and deletes what it has recorded. */
  close(): Promise<void>;
}

export const microphoneAllowed = async () => (await getRecordingPermissionsAsync()).granted;
export const askForMicrophone = async () => (await requestRecordingPermissionsAsync()).granted;

const { android, ios, extension, sampleRate } = RecordingPresets.HIGH_QUALITY;
/** One person speaks. */
const voice = {
  extension,
  sampleRate,
  numberOfChannels: 1,
  bitRate: 64_000,
  isMeteringEnabled: true,
  ...(Platform.OS === 'ios' ? ios : { ...android, audioSource: 'voice_recognition' }),
};

const setMode = (allowsRecording: boolean) =>
  setAudioModeAsync({ allowsRecording, playsInSilentMode: true, shouldPlayInBackground: false, interruptionMode: 'doNotMix' });

export function openMicrophone(): Microphone {
  // The linter reads the package's browser form, where it has another name.
  // eslint-disable-next-line import/namespace
  const recorder = new AudioModule.AudioRecorder(voice);
  /** A device whose sound starts anew goes on in another file. */
  const files = new Set<string>();
  let closed = false;

  const noteFile = () => {
    if (recorder.uri) files.add(recorder.uri);
  };
  const deleteFiles = () => {
    for (const uri of files) {
      const file = new File(uri);
      if (file.exists) file.delete();
    }
  };
  return {
    async prepare() {
      await setMode(true);
      if (closed) return;
      await recorder.prepareToRecordAsync();
      if (!closed) noteFile();
    },
    start: () => recorder.record(),
    status() {
      const { isRecording, metering, mediaServicesDidReset } = recorder.getStatus();
      return { recording: isRecording, level: metering, lost: !!mediaServicesDidReset };
    },
    onLost(listen) {
      const subscription = recorder.addListener('recordingStatusUpdate', ({ hasError, mediaServicesDidReset }) => {
        if (hasError || mediaServicesDidReset) listen();
      });
      return () => subscription.remove();
    },
    async stop() {
      await recorder.stop();
      noteFile();
    },
    recording() {
      const file = recorder.uri ? new File(recorder.uri) : null;
      return file?.exists ? { size: file.size, type: 'audio/mp4', read: () => file.bytes() } : null;
    },
    async close() {
      closed = true;
      for (const step of [noteFile, () => recorder.release(), deleteFiles]) {
        try {
          step();
        } catch {
          // What is gone already is what is wanted.
        }
      }
      await setMode(false);
    },
  };
}
