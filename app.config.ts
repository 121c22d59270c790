import type { ExpoConfig } from 'expo/config';

const config: ExpoConfig = {
  name: 'Tembari',
  slug: 'tembari',
  version: '1.0.0',
  scheme: 'tembari',
  orientation: 'default',
  userInterfaceStyle: 'light',
  backgroundColor: '#FFFCF8',
  icon: './assets/branding/icon.png',
  ios: { bundleIdentifier: 'app.tembari', supportsTablet: true },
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
    ['expo-router', { root: './src/routes', sitemap: false }],
    [
      'expo-audio',
      { microphonePermission: 'Tembari listens only while your child talks to the companion.', enableBackgroundPlayback: false },
    ],
    'expo-notifications',
    'expo-secure-store',
    'expo-sqlite',
  ],
  experiments: {
    reactCompiler: true,
    ...(process.env.EXPO_PUBLIC_EDITION === 'web' ? { baseUrl: '/app' } : {}),
  },
};

export default config;
