import type { ImageStyle, StyleProp } from 'react-native';
import { isKoreanEdition } from '@/platform/locale/contract';
import { useAuth } from '@/session';
import { ImageAssets } from '../theme';
import { Picture } from './Picture';

/** The crowd of the start screen, as the player's edition has it. */
export function CrowdPicture({ style }: { style: StyleProp<ImageStyle> }) {
  const isKorean = useAuth((state) => isKoreanEdition(state.regionCode));
  return (
    <Picture
      source={isKorean ? ImageAssets.startScreenBackground : ImageAssets.startScreenBackgroundGlobal}
      contentFit="cover"
      style={style}
    />
  );
}
