import { StyleSheet, View } from 'react-native';
import type { UserEmoticonPack } from '@/api/users/records';
import { i18n } from '@/i18n';
import { Icon, Picture, PressableOpacity, ThemeColors } from '@/ui';
import { ReorderList } from '@/ui/drag';

interface EmoticonThumbnailsProps {
  packs: readonly UserEmoticonPack[];
  selectedEmoticonPackId: number | undefined;
  isRecentEmoticon: boolean;
  onSelectEmoticonPack: (id: number) => void;
  onSelectRecentEmoticon: () => void;
  onReorder: (packs: UserEmoticonPack[]) => void;
}

const ENTRY_WIDTH = 78;

/** A tab for the stickers sent last and one for each pack; after a long press a pack can be dragged to another position. */
export function EmoticonThumbnails({
  packs,
  selectedEmoticonPackId,
  isRecentEmoticon,
  onSelectEmoticonPack,
  onSelectRecentEmoticon,
  onReorder,
}: EmoticonThumbnailsProps) {
  return (
    <ReorderList
      entries={packs}
      keyOf={({ id }) => id}
      nameOf={({ id }) =>
        i18n.t('LabelStickerPack', { number: packs.findIndex((pack) => pack.id === id) + 1 })
      }
      width={ENTRY_WIDTH}
      selectedKey={isRecentEmoticon ? undefined : selectedEmoticonPackId}
      onPress={({ id }) => onSelectEmoticonPack(id)}
      onReorder={onReorder}
      renderEntry={({ emoticonPack }, isSelected) => (
        <View style={[styles.tab, isSelected && styles.selected]}>
          <Picture
            source={emoticonPack.thumbnailPath}
            size={62}
            style={[styles.thumbnail, !isSelected && styles.resting]}
          />
        </View>
      )}
      before={
        <PressableOpacity
          role="tab"
          aria-selected={isRecentEmoticon}
          aria-label={i18n.t('LabelRecentStickers')}
          activeOpacity={0.6}
          onPress={onSelectRecentEmoticon}
          style={[styles.tab, styles.clock, isRecentEmoticon && styles.selected]}
        >
          <Icon
            name="time"
            size={25}
            color={ThemeColors.darkGray}
            style={!isRecentEmoticon && styles.restingClock}
          />
        </PressableOpacity>
      }
      style={styles.strip}
      contentStyle={styles.content}
    />
  );
}

const styles = StyleSheet.create({
  strip: { borderBottomWidth: 1, borderBottomColor: ThemeColors.lighterGrayBorder },
  content: { paddingHorizontal: 10, paddingVertical: 6 },
  tab: {
    height: 45,
    marginHorizontal: 3,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 12,
    borderWidth: 2,
    borderColor: 'transparent',
  },
  clock: { width: 48 },
  selected: { borderColor: ThemeColors.primary },
  thumbnail: { width: 62, height: 35 },
  resting: { transform: [{ scale: 0.84 }] },
  restingClock: { opacity: 0.7 },
});
