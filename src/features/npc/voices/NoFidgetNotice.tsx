import { IMAGE_CDN_URL } from '@/api/config';
import { i18n } from '@/i18n';
import { NpcSpeech } from './NpcSpeech';

/** Nobody plays with an empty-handed player. */
export const NoFidgetNotice = ({ onClose }: { onClose: () => void }) => (
  <NpcSpeech
    face={`${IMAGE_CDN_URL}/NPC/zodav1.gif`}
    title={i18n.t('noItem')}
    words={i18n.t('noItemDescription')}
    onClose={onClose}
  />
);
