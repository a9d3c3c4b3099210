import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { showUnknownErrorAlert } from '@/api/showUnknownErrorAlert';
import { UsersAPI } from '@/api/users';
import type { UserSetting } from '@/api/users/records';
import { useBusy, useDebounce } from '@/ui';
import { createSettingSaver } from './createSettingSaver';

const SETTLING_MS = 500;

/** The push preferences: saved when they have settled, and at the latest when the screen is left, whichever way. */
export function useUserSetting() {
  const navigation = useNavigation();
  const [setting, setSetting] = useState<UserSetting>();
  const [saver] = useState(() =>
    createSettingSaver((changed) => UsersAPI.updateUserSetting(changed), showUnknownErrorAlert),
  );
  const [hasFailed, setHasFailed] = useState(false);
  const [, run] = useBusy((error) => {
    setHasFailed(true);
    showUnknownErrorAlert(error);
  });
  const settled = useDebounce({ value: setting, delay: SETTLING_MS });

  const load = () =>
    run(async () => {
      setHasFailed(false);
      const { userSetting } = await UsersAPI.getUserSetting();
      saver.setLoaded(userSetting);
      setSetting(userSetting);
    });
  const handleOpen = useEffectEvent(load);
  const handleLeave = useEffectEvent(() => {
    if (setting) void saver.save(setting);
  });
  useEffect(() => void handleOpen(), []);
  useEffect(() => {
    if (settled) void saver.save(settled);
  }, [saver, settled]);
  useEffect(() => navigation.addListener('beforeRemove', () => handleLeave()), [navigation]);

  const flip = (field: keyof UserSetting) =>
    setSetting((latest) => latest && { ...latest, [field]: latest[field] === 1 ? 0 : 1 });
  return { setting, flip, hasFailed, load };
}
