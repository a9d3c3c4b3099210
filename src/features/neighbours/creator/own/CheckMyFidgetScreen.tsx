import { useRoute, type RouteProp } from '@react-navigation/native';
import { i18n } from '@/i18n';
import type { MainParams } from '@/session';
import { OwnList } from './OwnList';

export function CheckMyFidgetScreen() {
  const { params } = useRoute<RouteProp<MainParams, 'CheckMyFidget'>>();
  return (
    <OwnList title={i18n.t('CheckMyFidgets')} customs={params.fidgets} onRemoved={params.onFidgetRemoved} />
  );
}
