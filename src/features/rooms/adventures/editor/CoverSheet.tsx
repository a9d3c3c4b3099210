import { ScrollView, StyleSheet, type ImageStyle } from 'react-native';
import type { CoverImage } from '@/api/games/records';
import { i18n } from '@/i18n';
import { Picture, PressableOpacity, ThemeColors } from '@/ui';
import { BottomSheet } from '@/ui/sheet';

interface CoverSheetProps {
  isOpen: boolean;
  covers: readonly CoverImage[];
  chosenId?: number;
  onChoose: (cover: CoverImage) => void;
  onClose: () => void;
}

export const CoverSheet = ({ isOpen, covers, chosenId, onChoose, onClose }: CoverSheetProps) => (
  <BottomSheet
    isDark
    modalVisible={isOpen}
    setModalVisible={onClose}
    label={i18n.t('ThumbnailImage')}
    bottomSheetContainerStyle={styles.sheet}
  >
    {(close) => (
      <ScrollView contentContainerStyle={styles.covers}>
        {covers.map((cover) => (
          <PressableOpacity
            key={cover.id}
            activeOpacity={0.7}
            aria-label={cover.name}
            aria-pressed={cover.id === chosenId}
            onPress={() => {
              onChoose(cover);
              close();
            }}
          >
            <Picture
              source={cover.imagePath}
              size={180}
              contentFit="cover"
              style={[coverLook, cover.id === chosenId && styles.chosen]}
            />
          </PressableOpacity>
        ))}
      </ScrollView>
    )}
  </BottomSheet>
);

export const coverLook: ImageStyle = {
  width: 120,
  height: 180,
  borderRadius: 16,
  borderWidth: 3,
  borderColor: ThemeColors.white,
  backgroundColor: ThemeColors.white,
};

const styles = StyleSheet.create({
  sheet: { height: 500 },
  covers: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: 16, paddingBottom: 30 },
  chosen: { borderColor: ThemeColors.primary },
});
