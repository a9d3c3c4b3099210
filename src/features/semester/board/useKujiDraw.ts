import { useNavigation } from '@react-navigation/native';
import { useRef } from 'react';
import { Refusal } from '@/api/accepted';
import { KujiAPI, type KujiInfo } from '@/api/kuji';
import { tellFailure } from '@/api/tellFailure';
import { tellThatItFollows, untilAnswered } from '@/api/untilAnswered';
import { i18n } from '@/i18n';
import { alert } from '@/platform/alert';
import { navigate, refreshBelongings } from '@/session';
import { useBusy } from '@/ui';

const DRAWN = 201;

interface DrawEvents {
  /** The question can go. */
  onEnd: () => void;
  /** The boards are no longer as they were shown: the party may be over. */
  onRefusal: () => void;
}

/** Uses up a photocard and opens what it has brought. */
export function useKujiDraw({ onEnd, onRefusal }: DrawEvents) {
  const navigation = useNavigation();
  const [isDrawing, run] = useBusy();
  /** The line was cut after the press: its answer comes later, and no second photocard before it. */
  const isAwaited = useRef(false);

  const pay = async (kuji: KujiInfo, key: string) => {
    const { statusCode, drawKujiItem, isBadge } = await KujiAPI.drawKujiItem({ kujiId: kuji.id }, key);
    isAwaited.current = false;
    if (statusCode !== DRAWN || !drawKujiItem?.type) throw new Refusal(statusCode);
    // Whoever has gone on meanwhile finds it on the shelf.
    if (navigation.isFocused()) navigate('KujiDraw', { kuji, drawKujiItem, isBadge: !!isBadge });
    refreshBelongings();
  };
  const fail = (error: unknown) => {
    isAwaited.current = false;
    if (error instanceof Refusal) {
      alert(i18n.t('UnknownErrorTitle'));
      onRefusal();
    } else tellFailure(error, i18n.t('ServerErrorMessage'));
    refreshBelongings();
  };
  const wait = () => {
    isAwaited.current = true;
    tellThatItFollows();
  };
  const draw = (kuji: KujiInfo) => {
    if (isAwaited.current) return tellThatItFollows();
    void run(async () => {
      await untilAnswered((key) => pay(kuji, key), fail, wait);
      onEnd();
    });
  };
  return { draw, isDrawing };
}
