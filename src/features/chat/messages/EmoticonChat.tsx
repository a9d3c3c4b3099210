import { memo } from 'react';
import { i18n } from '@/i18n';
import { Picture } from '@/ui';

export const EmoticonChat = memo(({ content }: { content: string }) => (
  <Picture source={content} size={150} label={i18n.t('ChatEmoticon')} style={box} />
));

const box = { width: 150, height: 120 };
