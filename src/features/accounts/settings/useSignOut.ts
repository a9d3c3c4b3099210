import { useNavigation } from '@react-navigation/native';
import { updateLastLoggedIn } from '@/api/clients';
import { VerificationAPI } from '@/api/verification';
import { i18n } from '@/i18n';
import { alert } from '@/platform/alert';
import { isKoreanEdition } from '@/platform/locale/contract';
import { signOut, useAuth } from '@/session';
import { useBusy, useToggle } from '@/ui';

/** Signs out, after a warning for players who could not reset a forgotten password. */
export function useSignOut() {
  const navigation = useNavigation();
  const isKorean = useAuth((state) => isKoreanEdition(state.regionCode));
  const [isBusy, run] = useBusy();
  const [isReminded, , hideReminder, showReminder] = useToggle(false);

  const leave = async () => {
    // Ends the session on the back end.
    await updateLastLoggedIn(false);
    signOut();
  };
  const confirm = () =>
    alert(
      i18n.t('Logout'),
      i18n.t('LogoutAskAgain'),
      [{ text: i18n.t('Yes'), onPress: () => void run(leave) }, { text: i18n.t('No') }],
      { cancelable: true },
    );
  const check = async () => {
    const { verified } = await (isKorean
      ? VerificationAPI.checkVerified()
      : VerificationAPI.checkEmailVerified());
    // The player may have gone to another screen meanwhile.
    if (!navigation.isFocused()) return;
    if (verified) confirm();
    else showReminder();
  };
  return {
    isBusy,
    isReminded,
    hideReminder,
    handleSignOut: () => void run(check),
    handleSignOutAnyway: () => {
      hideReminder();
      confirm();
    },
  };
}
