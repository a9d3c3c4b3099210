import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { i18n } from '@/i18n';
import { useValue } from '@/platform/useValue';
import { Picture, PressableOpacity, Text, ThemeColors } from '@/ui';
import { ScreenMusic } from '@/ui/event';
import { Ticker } from '@/ui/motion';
import type { LoadedMap } from './loadMap';
import { TABS_HEIGHT } from './MapTabs';

/** The tunes for a map, of which the chosen one plays; the map stays in sight. */
export function MusicStrip({ draft, resources }: LoadedMap) {
  const { bottom } = useSafeAreaInsets();
  const setting = useValue(draft.setting);
  const chosen = setting.backgroundMusic;
  return (
    <View style={[styles.strip, { paddingBottom: TABS_HEIGHT + bottom }]}>
      <ScreenMusic source={chosen.musicPath} />
      <ScrollView
        horizontal
        role="radiogroup"
        aria-label={i18n.t('Music')}
        showsHorizontalScrollIndicator={false}
        contentContainerStyle={styles.tunes}
      >
        {resources.backgroundMusics.map((backgroundMusic) => {
          const { id, name, thumbnailPath } = backgroundMusic;
          const isChosen = id === chosen.id;
          return (
            <PressableOpacity
              key={id}
              role="radio"
              aria-checked={isChosen}
              aria-label={name}
              activeOpacity={0.7}
              onPress={() => draft.setting.set({ ...setting, backgroundMusic })}
              style={[styles.tune, !isChosen && styles.resting]}
            >
              <Picture
                source={thumbnailPath}
                size={SIZE}
                style={[styles.picture, isChosen && styles.chosen]}
              />
              {isChosen ? (
                <Ticker speed={50} gap={20} textStyle={styles.chosenName} style={styles.line}>
                  {name}
                </Ticker>
              ) : (
                <Text numberOfLines={1} style={styles.name}>
                  {name}
                </Text>
              )}
            </PressableOpacity>
          );
        })}
      </ScrollView>
    </View>
  );
}

const SIZE = 70;

const styles = StyleSheet.create({
  strip: { position: 'absolute', left: 0, right: 0, bottom: 0, backgroundColor: 'rgba(0, 0, 0, 0.8)' },
  tunes: { height: 130, gap: 14, paddingHorizontal: 20, alignItems: 'center' },
  tune: { width: SIZE },
  resting: { opacity: 0.7 },
  picture: { width: SIZE, height: SIZE, borderRadius: 16, borderWidth: 3, borderColor: 'transparent' },
  chosen: { borderColor: ThemeColors.primary },
  line: { marginTop: 6, width: SIZE },
  chosenName: { fontSize: 12, fontWeight: 'bold', color: ThemeColors.primary },
  name: { marginTop: 6, fontSize: 12, textAlign: 'center', color: ThemeColors.white },
});
