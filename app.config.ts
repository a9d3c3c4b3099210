import type { ExpoConfig } from 'expo/config';

const config: ExpoConfig = {
  name: 'zumple',
  slug: 'zumple',
  scheme: 'zumple',
  version: '4.6.0',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  ios: { bundleIdentifier: 'com.brevano.zumple', supportsTablet: true },
  android: { package: 'com.brevano.zumple' },
  web: { bundler: 'metro', output: 'single', name: 'Zumple', lang: 'en' },
  experiments: { reactCompiler: true },
};

export default config;
