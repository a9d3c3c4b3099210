import { StyleSheet } from 'react-native';
import { FIDGET_TYPE, type CustomSubmission } from '@/api/custom';
import { Picture, PressableOpacity, SCREEN_WIDTH, softShadow, Text, ThemeColors } from '@/ui';
import { fitName } from '@/ui/helpers/fitName';

const CUSTOM_FIDGET_WIDTH = 60;
const CUSTOM_FIDGET_HEIGHT = 60;
const CUSTOM_FIDGET_MARGIN = 10;
const CUSTOM_FIDGET_PADDING = 12;

const SIDES = 40;
const WIDTH = (CUSTOM_FIDGET_MARGIN + CUSTOM_FIDGET_PADDING) * 2 + CUSTOM_FIDGET_WIDTH;
export const CUSTOM_COLUMNS = Math.floor((SCREEN_WIDTH - SIDES) / WIDTH);
/** How much larger each picture is drawn, so that the columns fill the width of the screen. */
const SPARE = Math.floor((SCREEN_WIDTH - SIDES) / CUSTOM_COLUMNS) - WIDTH;
/** A name may be wider than its picture, by this at each side. */
const OVERHANG = 8;
const NAME_WIDTH = CUSTOM_FIDGET_WIDTH + SPARE + 2 * OVERHANG;

interface CustomPreviewProps {
  custom: CustomSubmission;
  setSelectedCustom: () => void;
}

/** A fidget that the player has designed and handed in to the studio. */
export function CustomPreview({ custom, setSelectedCustom }: CustomPreviewProps) {
  if (custom.type !== FIDGET_TYPE) return null;
  return (
    <PressableOpacity
      activeOpacity={0.8}
      aria-label={custom.name}
      onPress={setSelectedCustom}
      style={styles.card}
    >
      <Picture source={custom.thumbnailImagePath} size={styles.picture.width} style={styles.picture} />
      <Text
        numberOfLines={1}
        style={[styles.name, { fontSize: fitName(custom.name, NAME_WIDTH - 4, { largest: 13 }) }]}
      >
        {custom.name}
      </Text>
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  card: {
    width: CUSTOM_FIDGET_WIDTH + SPARE + CUSTOM_FIDGET_PADDING * 2,
    marginHorizontal: CUSTOM_FIDGET_MARGIN,
    marginBottom: 20,
    paddingHorizontal: CUSTOM_FIDGET_PADDING,
    paddingVertical: 10,
    borderRadius: 18,
    backgroundColor: ThemeColors.white,
    ...softShadow,
  },
  picture: { width: CUSTOM_FIDGET_WIDTH + SPARE, height: CUSTOM_FIDGET_HEIGHT + SPARE },
  name: {
    marginTop: 5,
    marginHorizontal: -OVERHANG,
    // Browsers otherwise hold a line of text to its parent's width.
    maxWidth: NAME_WIDTH,
    fontWeight: 'bold',
    textAlign: 'center',
    color: ThemeColors.titleActive,
  },
});
