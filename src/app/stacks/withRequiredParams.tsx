import { useRoute } from '@react-navigation/native';
import { useEffect } from 'react';
import { resetToTabs } from '@/session';
import type { MainRoute } from '../routes/MainRoute';

/** The route's screen. If it is opened without a parameter that it needs, the player is led to the tabs instead. */
export function withRequiredParams({ screen: Screen, requiredIds = [], requiredRecords = [] }: MainRoute) {
  if (requiredIds.length + requiredRecords.length === 0) return Screen;
  return function ScreenWithRequiredParams() {
    const params = useRoute().params as Record<string, unknown> | undefined;
    const isComplete =
      requiredIds.every((name) => params?.[name]) &&
      requiredRecords.every((name) => isRecordOrFunction(params?.[name]));
    useEffect(() => {
      if (!isComplete) resetToTabs();
    }, [isComplete]);
    return isComplete ? <Screen /> : null;
  };
}

const isRecordOrFunction = (value: unknown) =>
  typeof value === 'function' || (typeof value === 'object' && value !== null);
