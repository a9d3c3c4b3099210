import { showUnknownErrorAlert } from '@/api/showUnknownErrorAlert';
import { alert } from '@/platform/alert';
import { getUserInfo } from './auth';
import { navigate } from './navigation';

interface PickedAvatar {
  id: number;
  name: string;
  imagePath: string;
}

/** Lets the player put on a new profile picture; `goHome` leads to the tabs afterwards. */
export function openAvatarPicker(defaultSelectedAvatar: PickedAvatar, { goHome = false } = {}) {
  navigate('EditAvatar', { defaultSelectedAvatar, onConfirmAvatar: showWhenSaved, goHome });
}

/** The picker closes while its request still runs: how that ends is told here. */
async function showWhenSaved(update: Promise<{ statusCode: number; statusMsg?: string }>) {
  try {
    const { statusCode, statusMsg } = await update;
    if (statusCode >= 300 && statusMsg) alert(statusMsg);
    else if (statusCode >= 300) showUnknownErrorAlert();
    await getUserInfo();
  } catch (error) {
    showUnknownErrorAlert(error);
  }
}
