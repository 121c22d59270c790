import type { ExpoConfig } from 'expo/config';
import { AndroidConfig, withAndroidStyles } from 'expo/config-plugins';

/** The paper that the opening's letters pop in on; a phone shows it while the app is still loading. */
const paper = '#FFF8EE';

const config: ExpoConfig = {
  name: 'Tembari',
  slug: 'tembari',
  version: '1.0.0',
  scheme: 'tembari',
  orientation: 'default',
  backgroundColor: paper,
  icon: './assets/branding/icon.png',
  ios: {
    bundleIdentifier: 'app.tembari',
    supportsTablet: true,
    userInterfaceStyle: 'light',
    // Each screen decides about the clock, which would stand over the worlds otherwise.
    infoPlist: { UIViewControllerBasedStatusBarAppearance: true },
  },
  android: {
    package: 'app.tembari',
    // What a family does stays on its device.
    allowBackup: false,
    adaptiveIcon: { foregroundImage: './assets/branding/icon-foreground.png', backgroundColor: '#6E4A9C' },
    permissions: ['android.permission.RECORD_AUDIO', 'android.permission.POST_NOTIFICATIONS'],
    blockedPermissions: [
      'android.permission.READ_EXTERNAL_STORAGE',
      'android.permission.WRITE_EXTERNAL_STORAGE',
      'android.permission.SYSTEM_ALERT_WINDOW',
    ],
  },
  web: { bundler: 'metro', output: 'single', favicon: './assets/branding/icon.png' },
  plugins: [
    ['expo-router', { root: './src/routes', sitemap: false, asyncRoutes: { web: true, default: false } }],
    [
      'expo-audio',
      { microphonePermission: 'Tembari listens only while your child talks to the companion.', enableBackgroundPlayback: false },
    ],
    ['expo-notifications', { icon: './assets/branding/notification.png', color: '#6E4A9C' }],
    ['expo-secure-store', { faceIDPermission: false }],
    'expo-sqlite',
  ],
  experiments: {
    reactCompiler: true,
    ...(process.env.TEMBARI_EDITION === 'web' ? { baseUrl: '/app' } : {}),
  },
};

/**
 * The project template would start with a placeholder picture, and follow a phone into the dark: texts that a parent
 * types would turn white on white paper.
 */
export default withAndroidStyles(config, (styles) => {
  for (const { $: style } of styles.modResults.resources.style ?? []) {
    if (style.name === 'AppTheme') style.parent = 'Theme.AppCompat.Light.NoActionBar';
  }
  styles.modResults = AndroidConfig.Styles.assignStylesValue(styles.modResults, {
    add: true,
    parent: { name: 'Theme.App.SplashScreen', parent: 'AppTheme' },
    name: 'android:windowBackground',
    value: '@color/activityBackground',
  });
  return styles;
});
