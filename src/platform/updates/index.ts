import { isEnabled } from 'expo-updates';
import { chooseService } from '../chooseService';
import { updates as local } from './local';
import { createPhoneUpdates } from './phone';

export type { Updates, UpdateStatus } from './contract';

export const updates = chooseService(
  'updates',
  { name: 'UPDATES_URL', isSet: isEnabled },
  createPhoneUpdates,
  local,
);
