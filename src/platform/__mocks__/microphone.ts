import type { Microphone, MicrophoneStatus } from '../microphone';

const never = () => new Promise<never>(() => {});
const working = () => ({
  allowed: true,
  /** What the family answers when it is asked. */
  answer: true,
  /** A step that the device never finishes. */
  hangs: null as 'prepare' | 'stop' | null,
  starts: true,
  /** The level at so many milliseconds of the recording. */
  level: (_ms: number): number | undefined => -70,
  size: 40_000,
  lost: false,
});

/** The test's own hand on the microphone. What it did stands in the log. */
export const device = { ...working(), log: [] as string[] };
export const resetMicrophone = () => Object.assign(device, working(), { log: [] });

export const microphoneAllowed = async () => device.allowed;
export async function askForMicrophone() {
  device.log.push('ask');
  return (device.allowed = device.answer);
}

export function openMicrophone(): Microphone {
  let begun: number | undefined;
  const step = async (name: 'prepare' | 'stop') => {
    device.log.push(name);
    if (device.hangs === name) await never();
  };
  return {
    prepare: () => step('prepare'),
    start: () => void (begun = performance.now()),
    status: (): MicrophoneStatus => ({ recording: device.starts, level: device.level(performance.now() - begun!), lost: device.lost }),
    onLost: () => () => {},
    stop: () => step('stop'),
    recording: () => ({ size: device.size, type: 'audio/mp4', read: async () => new Uint8Array(device.size) }),
    close: async () => void device.log.push('close'),
  };
}
