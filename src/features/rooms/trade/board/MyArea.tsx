import type { ReactNode } from 'react';
import { isKoreanEdition } from '@/platform/locale/contract';
import { UserProfile } from '@/ui/players';
import { useAuth } from '@/session';
import { BoardHalf } from './BoardHalf';
import type { BoardColors, BoardImages } from './BoardImages';
import type { ShownSticker } from './BoardSticker';

interface MyAreaProps {
  table: ReactNode;
  onPressProfile: () => void;
  activatedEmoticon: ShownSticker | null;
  images?: BoardImages;
  imageMode?: 'contain' | 'cover';
  colors?: BoardColors;
  /** At the right end of the player's own line. */
  children?: ReactNode;
  deleteEmoticonBackground?: boolean;
}

/** The player's own half of the board. */
export function MyArea({
  table,
  onPressProfile,
  activatedEmoticon,
  images,
  imageMode,
  colors,
  children,
  deleteEmoticonBackground,
}: MyAreaProps) {
  const isKorean = useAuth((state) => isKoreanEdition(state.regionCode));
  return (
    <BoardHalf
      profile={
        <UserProfile
          onPress={onPressProfile}
          displayNameTextStyle={colors?.nicknameColor ? { color: colors.nicknameColor } : undefined}
          usernameTextStyle={colors?.usernameColor ? { color: colors.usernameColor } : undefined}
        />
      }
      table={table}
      sticker={activatedEmoticon}
      background={isKorean ? images?.myBoardBackground : images?.myBoardBackgroundUS}
      imageMode={imageMode}
      deleteEmoticonBackground={deleteEmoticonBackground}
    >
      {children}
    </BoardHalf>
  );
}
