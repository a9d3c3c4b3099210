import type { ImageStyle, StyleProp } from 'react-native';
import { isKoreanEdition } from '@/platform/locale/contract';
import { useAuth } from '@/session';
import { ImageAssets } from '../theme';
import { Picture } from './Picture';

/** The start screen's background, a crowd of fidgets: by day in Korea, at dusk elsewhere. */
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
