import { memo } from 'react';
import { StyleSheet, type ImageStyle, type StyleProp, type ViewStyle } from 'react-native';
import type { CollectionInfo } from '@/api/collections/records';
import { Picture, PressableOpacity, Text, ThemeColors } from '@/ui';

interface CollectionThumbnailProps {
  collection: Pick<CollectionInfo, 'name' | 'thumbnailPath'>;
  /** If given, the button is a tab: true for the open one. */
  isSelected?: boolean;
  /** Without it this is only a picture. */
  onPressCollection?: () => void;
  disabled?: boolean;
  /** False fades a collection that the player has not completed. */
  isActivated?: boolean;
  hideName?: boolean;
  containerStyle?: StyleProp<ViewStyle>;
  imageStyle?: StyleProp<ImageStyle>;
}

/** The round button of a collection. */
export const CollectionThumbnail = memo(function CollectionThumbnail({
  collection: { name, thumbnailPath },
  isSelected,
  onPressCollection,
  disabled = !onPressCollection,
  isActivated = true,
  hideName = false,
  containerStyle,
  imageStyle,
}: CollectionThumbnailProps) {
  return (
    <PressableOpacity
      role={disabled ? 'img' : isSelected === undefined ? 'button' : 'tab'}
      aria-label={name}
      aria-selected={isSelected}
      activeOpacity={0.3}
      disabled={disabled}
      onPress={onPressCollection}
      style={[styles.column, !isActivated && styles.inactive, containerStyle]}
    >
      <Picture
        source={thumbnailPath}
        size={50}
        contentFit="cover"
        style={[styles.picture, isSelected && styles.ring, imageStyle]}
      />
      {!hideName && (
        <Text
          numberOfLines={1}
          style={[styles.name, isSelected && styles.selectedName, !isActivated && styles.inactiveName]}
        >
          {name}
        </Text>
      )}
    </PressableOpacity>
  );
});

const styles = StyleSheet.create({
  column: { width: 55, alignItems: 'center', marginHorizontal: 5 },
  inactive: { opacity: 0.3 },
  picture: { width: 50, height: 50, borderRadius: 25, borderWidth: 1, borderColor: ThemeColors.line },
  ring: { borderWidth: 1.5, borderColor: ThemeColors.primary },
  name: { marginTop: 2, fontSize: 12, color: ThemeColors.messageGray, textAlign: 'center' },
  selectedName: { fontWeight: 'bold', color: ThemeColors.primary },
  inactiveName: { color: ThemeColors.darkGray },
});
