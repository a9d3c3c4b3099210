import { withGradleProperties, type ConfigPlugin } from 'expo/config-plugins';

/**
 * Gives Gradle more room for the classes that it loads. With the template's 512 MB, release builds of so many libraries run out
 * of memory while these are checked.
 */
const withRoomForClasses: ConfigPlugin = (config) =>
  withGradleProperties(config, (file) => {
    const key = 'org.gradle.jvmargs';
    const others = file.modResults.filter((item) => item.type !== 'property' || item.key !== key);
    const value = '-Xmx2048m -XX:MaxMetaspaceSize=1536m';
    file.modResults = [...others, { type: 'property', key, value }];
    return file;
  });

export default withRoomForClasses;
