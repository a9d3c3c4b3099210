import { StyleSheet } from 'react-native';
import { useAuth } from '@/session';
import type { HomeScreenState } from '../state/useHomeScreenState';
import { BannerButton } from './BannerButton';
import { bannersOf } from './bannersOf';
import { HomeSectionContainer } from './HomeSectionContainer';

/** A button for each event that is on. */
export function BannerSection({ onPressMainButton }: Pick<HomeScreenState, 'onPressMainButton'>) {
  const homeData = useAuth((state) => state.homeData);
  const regionCode = useAuth((state) => state.regionCode);
  const banners = bannersOf(homeData, regionCode);
  if (banners.length === 0) return null;
  return (
    <HomeSectionContainer title="">
      {banners.map(({ key, destination, params, title, about, bannerImagePath, bigSize, smallSize }) => (
        <BannerButton
          key={key}
          title={title}
          about={about}
          imagePath={bannerImagePath}
          bigSize={bigSize}
          smallSize={smallSize}
          onPress={onPressMainButton(destination, params)}
          containerStyle={styles.banner}
        />
      ))}
    </HomeSectionContainer>
  );
}

const styles = StyleSheet.create({ banner: { marginBottom: 10 } });
