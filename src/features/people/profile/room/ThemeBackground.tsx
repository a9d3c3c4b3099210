import { StyleSheet, View, type ImageStyle, type StyleProp } from 'react-native';
import { Picture, SCREEN_HEIGHT, SCREEN_WIDTH } from '@/ui';

interface ThemeBackgroundProps {
  backgroundImagePath: string;
  /** Hangs from the ceiling. */
  roofImagePath?: string;
  /** Stands at the lower right. */
  floorImagePath?: string;
  backgroundImageStyle?: StyleProp<ImageStyle>;
  roofImageStyle?: StyleProp<ImageStyle>;
  floorImageStyle?: StyleProp<ImageStyle>;
  containerWidth?: number;
  containerHeight?: number;
}

/** The room behind a profile. */
export function ThemeBackground({
  backgroundImagePath,
  roofImagePath,
  floorImagePath,
  backgroundImageStyle,
  roofImageStyle,
  floorImageStyle,
  containerWidth = SCREEN_WIDTH,
  containerHeight = SCREEN_HEIGHT,
}: ThemeBackgroundProps) {
  const floorSize = containerHeight * 0.35;
  return (
    <View style={[styles.scene, { width: containerWidth, height: containerHeight }]}>
      <Picture
        source={backgroundImagePath}
        size={containerWidth}
        contentFit="cover"
        style={[styles.background, backgroundImageStyle]}
      />
      {roofImagePath && (
        <Picture
          source={roofImagePath}
          size={containerWidth}
          style={[styles.roof, { width: containerWidth, height: containerWidth / 2 }, roofImageStyle]}
        />
      )}
      {floorImagePath && (
        <Picture
          source={floorImagePath}
          size={floorSize}
          style={[styles.floor, { width: floorSize, height: floorSize }, floorImageStyle]}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  scene: { position: 'absolute', top: 0, left: 0, pointerEvents: 'none' },
  background: { width: '100%', height: '100%' },
  roof: { position: 'absolute', top: 0, left: 0, borderTopLeftRadius: 20, borderTopRightRadius: 20 },
  floor: { position: 'absolute', right: 20, bottom: 10 },
});
