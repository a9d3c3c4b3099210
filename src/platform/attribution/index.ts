import { chooseService } from '../chooseService';
import { attribution as local } from './local';
import { createPhoneAttribution } from './phone';

const setting = {
  name: 'EXPO_PUBLIC_AIRBRIDGE_APP_NAME',
  isSet: !!process.env.EXPO_PUBLIC_AIRBRIDGE_APP_NAME,
};

export const attribution = chooseService('attribution', setting, createPhoneAttribution, local);
