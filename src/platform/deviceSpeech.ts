import { getAvailableVoicesAsync, speak, stop, type SpeechOptions } from 'expo-speech';

export interface DeviceVoice {
  identifier: string;
  language: string;
  quality?: string;
  /** Whether the voice runs on the device itself; not every system tells. */
  localService?: boolean;
}

export const deviceVoices = (): Promise<DeviceVoice[]> => getAvailableVoicesAsync();

export const speakOnDevice = (text: string, options: SpeechOptions) => speak(text, options);

export const silenceDevice = () => stop();
