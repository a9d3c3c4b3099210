import type { ExpoConfig } from 'expo/config';

const config: ExpoConfig = {
  name: 'zumple',
  slug: 'zumple',
  scheme: 'zumple',
  version: '4.6.0',
  orientation: 'portrait',
  userInterfaceStyle: 'light',
  icon: './src/assets/images/icon.png',
  backgroundColor: '#fff8fd',
  ios: { bundleIdentifier: 'com.brevano.zumple', supportsTablet: true },
  android: {
    package: 'com.brevano.zumple',
    adaptiveIcon: { foregroundImage: './src/assets/images/adaptive_icon.png', backgroundColor: '#ffe3f4' },
  },
  web: {
    bundler: 'metro',
    output: 'single',
    name: 'Zumple',
    lang: 'en',
    favicon: './src/assets/images/favicon.png',
  },
  experiments: { reactCompiler: true },
};

export default config;
