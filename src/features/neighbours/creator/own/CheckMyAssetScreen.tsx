import { useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { PEDESTAL_TYPE } from '@/api/custom';
import { i18n } from '@/i18n';
import type { MainParams } from '@/session';
import { TypeTabs } from '../asset/TypeTabs';
import { OwnList } from './OwnList';

export function CheckMyAssetScreen() {
  const { params } = useRoute<RouteProp<MainParams, 'CheckMyAsset'>>();
  const [typeId, setTypeId] = useState(PEDESTAL_TYPE);
  return (
    <OwnList
      title={i18n.t('CheckMyAssets')}
      customs={params.assets}
      onRemoved={params.onAssetRemoved}
      isShown={({ type }) => type === typeId}
    >
      <TypeTabs typeId={typeId} onChange={setTypeId} />
    </OwnList>
  );
}
