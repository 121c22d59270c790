/** What Java gives React Native. */
import { shelf, type Work } from './modules';
import type { Outside } from './outside';
import { frame } from './views';

/**
 * A module may stand both here and in `written`: what is written there answers first, and its
 * other functions return undefined instead of noting a fault. So NativeAnimatedModule.getValue
 * answers 0, while a function of it that nobody wrote does nothing.
 */
const quiet = `Appearance AppState BlobModule FileReaderModule FrameRateLogger ImageLoader KeyboardObserver ModalManager NativeAnimatedModule
  NativeReactNativeFeatureFlagsCxx RNCSafeAreaContext RNSModule SoundManager StatusBarManager WebSocketModule`;
/**
 * `shelf` looks here before anywhere else, so a name in this list gives undefined without a fault,
 * even if it were written as well.
 */
const lacking = 'AccessibilityManager ExpoGo ExpoSplashScreen ExpoUpdates LinkingManager NativeModulesProxy NativePerformanceCxx TembariVoiceStream';

export function reactNativeModules(outside: Outside, manager: object) {
  const { did, openedBy, wait } = outside;
  const fixed = (values: object) => ({ getConstants: () => values });
  // Window and screen share this one size: 360 by 800, which at scale 2 makes 720 by 1600 pixels.
  const window = { ...frame, scale: 2, fontScale: 1 };
  const written = {
    AccessibilityInfo: { isReduceMotionEnabled: (answer: Work) => answer(false) },
    Appearance: { getColorScheme: () => 'light' },
    AppState: { ...fixed({ initialAppState: 'active' }), getCurrentAppState: (answer: Work) => answer({ app_state: 'active' }) },
    DeviceEventManager: { invokeDefaultBackPressHandler: () => did('leave') },
    DeviceInfo: fixed({ Dimensions: { window, screen: window }, isEdgeToEdge: true }),
    I18nManager: fixed({ isRTL: false, localeIdentifier: 'en_IN' }),
    IntentAndroid: {
      getInitialURL: async () => openedBy,
      // Nothing opens; the address is only noted. `signIn` takes the value of the first 'open'
      // among the deeds as the address to sign in at, so no other deed of that name may come
      // before it.
      openURL: async (address: string) => did('open', address),
      openSettings: async () => did('open', 'settings'),
    },
    NativeAnimatedModule: {
      // Java moves things without the app, which hears only of the end.
      startAnimatingNode: (_id: number, _node: number, { toValue, iterations }: Record<string, number>, answer: Work) =>
        iterations === -1 ? undefined : wait(() => answer({ finished: true, value: toValue }), 300),
      // Answers before it returns, and with 0 even where an animation has ended at another value.
      getValue: (_node: number, answer: Work) => answer(0),
    },
    NativeDOMCxx: manager,
    NativeMicrotasksCxx: { queueMicrotask: (work: Work) => void Promise.resolve().then(work) },
    PlatformConstants: fixed({ Version: 29, Release: '10', reactNativeVersion: { major: 0, minor: 85, patch: 3 } }),
    RNCWebViewModule: { isFileUploadSupported: async () => true },
    ShareModule: { share: async ({ message }: { message: string }) => did('share', message) },
    SourceCode: fixed({ scriptURL: 'assets://index.android.bundle' }),
    StatusBarManager: fixed({ HEIGHT: 24, DEFAULT_BACKGROUND_COLOR: 0 }),
    ViewManager: manager,
  };
  return shelf(outside, { written, quiet, lacking });
}
