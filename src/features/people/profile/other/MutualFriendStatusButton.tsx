import type { ItemProfileTheme } from '@/api/users/records';
import { friendControl, FriendStateButton, type useFriendState } from '@/features/people/friends';
import { i18n } from '@/i18n';
import { ThemeColors } from '@/ui';
import { PillButton } from '@/ui/page';

interface MutualFriendStatusButtonProps {
  friend: ReturnType<typeof useFriendState>;
  username: string;
  theme: ItemProfileTheme | null | undefined;
  /** If given, the button of a friend says "Chat" and calls this. */
  onChat?: () => void;
}

const size = { minWidth: 120, minHeight: 42 };
const outline = { backgroundColor: 'transparent', boxShadow: 'none', borderWidth: 2 };

/** The `FriendStateButton` of a profile, in the colours of its theme. */
export function MutualFriendStatusButton({ friend, theme, ...rest }: MutualFriendStatusButtonProps) {
  const { state, hasFailed, isLoading, reload } = friend;
  if (!state && hasFailed) {
    return (
      <PillButton
        text={i18n.t('LabelTryAgain')}
        tone="soft"
        isBusy={isLoading}
        onPress={() => void reload()}
        containerStyle={size}
      />
    );
  }
  const action = state && friendControl(state).action;
  const colour = action === 'accept' ? theme?.primaryVariantColor : theme?.primaryColor;
  const filled = { backgroundColor: colour };
  const outlined = { ...outline, borderColor: colour };
  return (
    <FriendStateButton
      {...rest}
      friend={friend}
      containerStyle={[size, !!colour && (action ? filled : outlined)]}
      textStyle={!!colour && { color: action ? ThemeColors.white : colour }}
    />
  );
}
