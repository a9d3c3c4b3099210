import { device } from '@/platform/device';
import { storage } from '@/platform/storage';
import { navigate } from '@/session';

/** Older Androids let messages in without a question. */
const LAST_SILENT_API_LEVEL = 32;

/** Once on each device: may messages come? */
export async function askForPermission() {
  const mayAsk = device.isIos || device.apiLevel > LAST_SILENT_API_LEVEL;
  if (mayAsk && !(await storage.getItem('permissionCheck'))) navigate('Permission');
}
