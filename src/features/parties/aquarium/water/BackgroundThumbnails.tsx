import { StyleSheet, View } from 'react-native';
import { i18n } from '@/i18n';
import { Picture, PressableOpacity, SCREEN_HEIGHT, SCREEN_WIDTH } from '@/ui';
import { SlidingControl } from './SlidingControl';

interface BackgroundThumbnailsProps {
  thumbnails: readonly string[];
  selected: number;
  onSelect: (index: number) => void;
  /** Slides the buttons out of sight, for a photo. */
  isHidden: boolean;
}

const SIZE = 0.14 * SCREEN_WIDTH;

/** One round button for each background of the aquarium. */
export const BackgroundThumbnails = ({
  thumbnails,
  selected,
  onSelect,
  isHidden,
}: BackgroundThumbnailsProps) => (
  <SlidingControl isHidden={isHidden} by={{ y: SIZE + 0.05 * SCREEN_HEIGHT + 10 }} style={styles.place}>
    <View role="radiogroup" aria-label={i18n.t('LabelWaters')} style={styles.row}>
      {thumbnails.map((picture, i) => (
        <PressableOpacity
          key={picture}
          role="radio"
          aria-checked={i === selected}
          aria-label={i18n.t('LabelWater', { number: i + 1 })}
          activeOpacity={0.8}
          onPress={() => onSelect(i)}
          style={[styles.button, i === selected && styles.selected]}
        >
          <Picture source={picture} size={SIZE} contentFit="cover" style={styles.picture} />
        </PressableOpacity>
      ))}
    </View>
  </SlidingControl>
);

const styles = StyleSheet.create({
  place: { position: 'absolute', bottom: 0.03 * SCREEN_HEIGHT, alignSelf: 'center' },
  row: { flexDirection: 'row', gap: 0.05 * SCREEN_WIDTH },
  button: {
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    borderWidth: 3,
    borderColor: '#E4E8F0',
    overflow: 'hidden',
    opacity: 0.6,
  },
  selected: { opacity: 1, borderColor: '#5398FF' },
  picture: { width: '100%', height: '100%' },
});
