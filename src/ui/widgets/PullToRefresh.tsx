import { RefreshControl, type RefreshControlProps } from 'react-native';
import { ThemeColors } from '../theme';

/** A list's `refreshControl`: pulled down at its top, the list loads anew. */
export function PullToRefresh(props: RefreshControlProps) {
  return <RefreshControl tintColor={ThemeColors.primary} colors={[ThemeColors.primary]} {...props} />;
}
