import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { isKoreanEdition } from '@/platform/locale/contract';
import { UserProfile } from '@/ui/players';
import { useAuth } from '@/session';
import { BoardHalf } from './BoardHalf';
import type { BoardColors, BoardImages } from './BoardImages';
import type { ShownSticker } from './BoardSticker';
import { EmoticonButton, SearchItemButton } from './RoundButton';

interface MyAreaProps {
  table: ReactNode;
  /** `own` is the player's profile; in `picker` they choose a fidget to offer. */
  onOpen: (what: 'own' | 'stickers' | 'picker') => void;
  activatedEmoticon: ShownSticker | null;
  images?: BoardImages;
  colors?: BoardColors;
  /** Shows the sticker without the white panel behind it. */
  deleteEmoticonBackground?: boolean;
}

/** The player's own half of the board. */
export function MyArea({
  table,
  onOpen,
  activatedEmoticon,
  images,
  colors,
  deleteEmoticonBackground,
}: MyAreaProps) {
  const isKorean = useAuth((state) => isKoreanEdition(state.regionCode));
  return (
    <BoardHalf
      profile={
        <UserProfile
          onPress={() => onOpen('own')}
          displayNameTextStyle={colors?.nicknameColor ? { color: colors.nicknameColor } : undefined}
          usernameTextStyle={colors?.usernameColor ? { color: colors.usernameColor } : undefined}
        />
      }
      table={table}
      sticker={activatedEmoticon}
      background={isKorean ? images?.myBoardBackground : images?.myBoardBackgroundUS}
      deleteEmoticonBackground={deleteEmoticonBackground}
    >
      <View style={styles.buttons}>
        <EmoticonButton buttonImage={images?.emoticonButton} onPress={() => onOpen('stickers')} />
        <SearchItemButton buttonImage={images?.searchButton} onPress={() => onOpen('picker')} />
      </View>
    </BoardHalf>
  );
}

const styles = StyleSheet.create({ buttons: { flexDirection: 'row', gap: 8 } });
