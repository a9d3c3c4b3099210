import { useAuth } from '@/session';
import { HomeStack } from './stacks/HomeStack';
import { LoadingStack } from './stacks/LoadingStack';
import { SynopsisStack } from './stacks/SynopsisStack';
import { usePermissionQuestion } from './usePermissionQuestion';

/** Shows one of the three root stacks; each begins at its first route whenever it takes over. */
export function RootStack() {
  const isLoading = useAuth((state) => state.isLoading);
  const isSignedIn = useAuth((state) => state.userInfo.uid !== 0);
  // Whether the player has yet to be asked to allow push messages; undefined until that is known.
  const isPermissionDue = usePermissionQuestion(isSignedIn);
  if (isLoading || (isSignedIn && isPermissionDue === undefined)) return <LoadingStack />;
  return isSignedIn ? <HomeStack asksPermission={isPermissionDue} /> : <SynopsisStack />;
}
