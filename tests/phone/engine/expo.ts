/** What Kotlin gives Expo's packages. */
import { webcrypto as crypto } from 'node:crypto';
import { shelf, Shared, type Modules } from './modules';
import { networkModule } from './network';
import type { Outside } from './outside';
import { soundModule } from './sound';
import { cacheFolder, databaseModule, fileModule } from './storage';

/**
 * These two lists give only names: no behaviour is written for them here, and shelf receives them
 * apart from the written modules.
 */
const quiet = 'ExpoFontUtils ExpoNotificationsEmitter ExpoNotificationsHandlerModule ExpoPushTokenManager';
const lacking = 'ExpoGo ExpoSplashScreen ExpoUpdates NativeModulesProxy TembariVoiceStream';

/**
 * Fonts and reminders live in this call, so each prepared engine starts without them. Secrets and
 * files hang on the device that is passed in.
 */
export function expoModules(outside: Outside, dialog: () => Promise<void>) {
  const { device, did, openedBy, wait } = outside;
  const fonts: string[] = [];
  const reminders = new Map<string, object>();
  // Reading the permission and asking for it give the same answer, so the app never meets a
  // refusal of notifications here.
  const granted = async () => ({ status: 'granted', granted: true, canAskAgain: true, expires: 'never' });
  const written: Modules = {
    ExpoAsset: { downloadAsync: async (_address: string, hash: string, type: string) => `${cacheFolder}/${hash}.${type}` },
    ExpoAudio: soundModule(outside, dialog),
    ExpoCrypto: { randomUUID: () => crypto.randomUUID(), getRandomValues: (values: Uint8Array<ArrayBuffer>) => crypto.getRandomValues(values) },
    ExpoCryptoAES: { EncryptionKey: Shared, SealedData: Shared },
    ExpoFetchModule: networkModule(outside),
    ExpoFontLoader: { getLoadedFonts: () => fonts, loadAsync: async (name: string) => void fonts.push(name) },
    ExpoKeepAwake: {
      activate: async (holder: string) => did('stay awake', holder),
      deactivate: async (holder: string) => did('may sleep', holder),
    },
    ExpoLinking: { getLinkingURL: () => openedBy },
    ExpoNotificationChannelManager: { setNotificationChannelAsync: async () => null },
    ExpoNotificationPermissionsModule: { getPermissionsAsync: granted, requestPermissionsAsync: granted },
    ExpoNotificationScheduler: {
      getAllScheduledNotificationsAsync: async () => [...reminders.values()],
      // Reminders are kept by identifier: scheduling "a" twice leaves one entry, the later one.
      // Nothing here makes them go off.
      scheduleNotificationAsync: async (identifier: string, content: object, trigger: object) =>
        void reminders.set(identifier, { identifier, content, trigger }),
      cancelScheduledNotificationAsync: async (identifier: string) => void reminders.delete(identifier),
    },
    ExpoSecureStore: {
      // A missing key gives null rather than the map's undefined.
      getValueWithKeyAsync: async (key: string) => device.secrets.get(key) ?? null,
      // The value comes before the key here, the reverse of the map's order.
      setValueWithKeyAsync: async (value: string, key: string) => void device.secrets.set(key, value),
      deleteValueWithKeyAsync: async (key: string) => void device.secrets.delete(key),
    },
    ExpoSpeech: {
      maxSpeechInputLength: 4000,
      getVoices: async () => [],
      stop: async () => {},
      // A method and not an arrow, because it needs the module as "this": the loop below puts
      // these members on a Shared, whose emit reaches the listeners.
      async speak(this: Shared, id: string, text: string) {
        did('speak', text);
        this.emit('Exponent.speakingStarted', { id });
        // Speech has no sound here and takes one second whatever its length. Both events carry the
        // id, which tells the app whose speech ended.
        wait(() => this.emit('Exponent.speakingDone', { id }), 1000);
      },
    },
    ExpoSQLite: databaseModule(device),
    ExponentConstants: { name: 'Tembari', appOwnership: null, executionEnvironment: 'bare', manifest: { scheme: 'tembari' } },
    FileSystem: fileModule(device),
  };
  // Any of them can be listened to.
  for (const name of Object.keys(written)) written[name] = Object.assign(new Shared(), { __expo_module_name__: name }, written[name]);
  // Comes after the loop, so that shelf gets the modules that can be listened to, not the plain
  // objects.
  return shelf(outside, { written, quiet, lacking });
}
