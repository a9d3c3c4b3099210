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

/** The sky's picture is 1080 wide and 460 high. */
const SKY_RATIO = 1080 / 460;

/** The first tab: what is new today, and the Trade and Draw buttons. */
export function HomeScreen() {
  const { top } = useSafeAreaInsets();
  const verified = useRoute<RouteProp<TabParams, 'Home'>>().params?.verified;
  const sky = useAuth((state) => state.homeData.appTheme.skyImagePath);
  const home = useHomeScreenState({ verified });
  // Below a status bar, all begins further down: the sky would end above the list's rounded corners.
  const skyHeight = SCREEN_WIDTH / SKY_RATIO + top;
  return (
    <View style={[styles.screen, { paddingTop: top }]}>
      <Picture
        source={sky}
        size={skyHeight * SKY_RATIO}
        contentFit="cover"
        style={[styles.sky, { height: skyHeight }]}
      />
      <HeaderSection home={home} />
      <MainScrollSection home={home} />
      <MainButtonsSection home={home} />
      <RouletteSection home={home} />
      <OverlaySection home={home} />
    </View>
  );
}

const styles = StyleSheet.create({
  sky: { position: 'absolute', top: 0, left: 0, width: SCREEN_WIDTH },
  screen: {
    flex: 1,
    overflow: 'hidden',
    backgroundColor: ThemeColors.background,
    ...gradient('linear-gradient(115deg, #FFC9E9 0%, #E6D3FF 45%, #C9E9FF 100%)'),
  },
});
