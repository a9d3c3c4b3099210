import type { ReplyStatus } from '@/api/records';
import { showUnknownErrorAlert } from '@/api/showUnknownErrorAlert';
import type { AvatarInfo } from '@/api/users/records';
import { alert } from '@/platform/alert';
import { getUserInfo } from './auth';
import { navigate } from './navigation';

export type PickedAvatar = Pick<AvatarInfo, 'id' | 'imagePath' | 'name'>;

/** Lets the player choose a profile picture; `selected` or the present one is marked. With `goHome`, the tabs open afterwards. */
export function openAvatarPicker({ selected, goHome }: { selected?: PickedAvatar; goHome?: boolean } = {}) {
  navigate('EditAvatar', { defaultSelectedAvatar: selected, onConfirmAvatar: waitForAvatarSave, goHome });
}

/** Waits for the request that saves the new picture. The picker has already closed: an alert tells of a failure. */
export async function waitForAvatarSave(update: Promise<ReplyStatus>) {
  try {
    const { statusCode, statusMsg } = await update;
    if (statusCode >= 300 && statusMsg) alert(statusMsg);
    else if (statusCode >= 300) showUnknownErrorAlert();
    // If only this reload fails, it is just logged: the old picture stays in sight until the next reload.
    await getUserInfo().catch((error: unknown) => console.log('The new picture is not in sight yet:', error));
  } catch (error) {
    showUnknownErrorAlert(error);
  }
}
