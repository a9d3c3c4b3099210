import { memo } from 'react';
import { receivedStickerAddress } from '@/api/shop/receivedStickerAddress';
import { i18n } from '@/i18n';
import { useAuth } from '@/session';
import { Picture } from '@/ui';

export const EmoticonChat = memo(function EmoticonChat({ content }: { content: string }) {
  const regionCode = useAuth((state) => state.regionCode);
  return (
    <Picture
      source={receivedStickerAddress(content, regionCode)}
      size={150}
      label={i18n.t('ChatEmoticon')}
      style={box}
    />
  );
});

const box = { width: 150, height: 120 };
