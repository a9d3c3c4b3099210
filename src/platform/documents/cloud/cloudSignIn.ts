import { DocumentError } from '../contract';
import type { CloudSignIn } from './followSession';

export const cloudSignIn: CloudSignIn = {
  async signIn() {
    throw new DocumentError(
      'unavailable',
      'this build lacks @react-native-firebase/auth: the cloud knows nobody',
    );
  },
  signOut: async () => undefined,
};
