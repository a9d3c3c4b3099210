import { saveRegionCodeInStorage } from '@/api/clients';
import { showUnknownErrorAlert } from '@/api/showUnknownErrorAlert';
import { UsersAPI } from '@/api/users';
import { SignInRefusal } from '@/api/users/records';
import { setIsLoading, setRegionCode, setUserPenalty } from '@/session';
import { useBusy } from '@/ui';
import { describeDevice, enterGame, showConnectionAlert } from '../shared';

/** Enters the game with an existing account. A banned player sees `PenaltyScreen` and gets no session. */
export function useSignIn(onRefused: () => void) {
  const [isBusy, run] = useBusy(showConnectionAlert);
  const signIn = (username: string, plainPassword: string) =>
    run(async () => {
      const reply = await UsersAPI.signIn({ username, plainPassword, ...(await describeDevice()) });
      const { statusCode, user, userPenalty, loginToken, regionCode } = reply;
      if (statusCode === SignInRefusal.WRONG_PASSWORD) onRefused();
      else if (statusCode === 200 && user && userPenalty) {
        setUserPenalty(userPenalty);
        // Leads to the loading screen, which opens `PenaltyScreen`.
        setIsLoading(true);
      } else if (statusCode === 200 && user && loginToken && regionCode) {
        await saveRegionCodeInStorage(regionCode);
        setRegionCode(regionCode);
        enterGame(user, loginToken, 'signin');
      } else showUnknownErrorAlert();
    });
  return [isBusy, signIn] as const;
}
