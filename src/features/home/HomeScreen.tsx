import { useRoute, type RouteProp } from '@react-navigation/native';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useAuth, type TabParams } from '@/session';
import { gradient, Picture, SCREEN_WIDTH, ThemeColors } from '@/ui';
import { MainScrollSection } from './body/MainScrollSection';
import { MainButtonsSection } from './buttons/MainButtonsSection';
import { HeaderSection } from './header/HeaderSection';
import { OverlaySection } from './OverlaySection';
import { RouletteSection } from './RouletteSection';
import { useHomeScreenState } from './state/useHomeScreenState';

/** The first tab: what is new today, and the Trade and Draw buttons. */
export function HomeScreen() {
  const { top } = useSafeAreaInsets();
  const verified = useRoute<RouteProp<TabParams, 'Home'>>().params?.verified;
  const sky = useAuth((state) => state.homeData.appTheme.skyImagePath);
  const home = useHomeScreenState({ verified });
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <Picture source={sky} size={SCREEN_WIDTH} contentFit="cover" style={styles.sky} />
      <HeaderSection home={home} />
      <MainScrollSection home={home} />
      <MainButtonsSection home={home} />
      <RouletteSection home={home} />
      <OverlaySection home={home} />
    </View>
  );
}

const styles = StyleSheet.create({
  sky: { position: 'absolute', top: 0, left: 0, width: SCREEN_WIDTH, height: (SCREEN_WIDTH * 460) / 1080 },
  screen: {
    flex: 1,
    overflow: 'hidden',
    backgroundColor: ThemeColors.background,
    ...gradient('linear-gradient(115deg, #FFC9E9 0%, #E6D3FF 45%, #C9E9FF 100%)'),
  },
});
