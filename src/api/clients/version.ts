/** The version of the app's own code, which an update over the air can raise. */
export const CODE_PUSH_VERSION = '4.6.0';

/** Whether the first major.minor.patch is a later version than the second. */
export function isUpdated(version: string, than: string): boolean {
  const [major = 0, minor = 0, patch = 0] = version.split('.').map(Number);
  const [thanMajor = 0, thanMinor = 0, thanPatch = 0] = than.split('.').map(Number);
  return (major - thanMajor || minor - thanMinor || patch - thanPatch) > 0;
}
