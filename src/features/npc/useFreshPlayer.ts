import { useFocusEffect, useNavigation } from '@react-navigation/native';
import { useCallback } from 'react';
import { getUserInfo } from '@/session';
import { useActive } from '@/ui';

const refresh = () =>
  getUserInfo().catch((error: unknown) => console.log('The quests stay as they were:', error));

/** Quests count on elsewhere in the app, and a night in the background brings new ones. */
export function useFreshPlayer() {
  const navigation = useNavigation();
  useFocusEffect(useCallback(() => void refresh(), []));
  useActive(async () => {
    if (navigation.isFocused()) await refresh();
  });
}
