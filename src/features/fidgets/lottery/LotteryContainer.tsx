import { StyleSheet, View } from 'react-native';
import type { LotteryTicket } from '@/api/kuji/records';
import { i18n } from '@/i18n';
import { Picture, PressableOpacity, SCREEN_WIDTH, StrokeText, Text } from '@/ui';
import { useCountdown } from '@/ui/clock';
import { lotteryArt, seasonalArt } from './lotteryArt';

interface LotteryContainerProps {
  lottery: LotteryTicket;
  onDraw: (ticket: LotteryTicket, isExpired: boolean) => void;
}

/** Tickets that were given together: how many are left, how long they last, and the button that opens one. */
export function LotteryContainer({ lottery, onDraw }: LotteryContainerProps) {
  const seconds = useCountdown(lottery.expiredAt) ?? 0;
  const isExpired = seconds === 0;
  const minutes = Math.floor(seconds / 60);
  const timeLeft = { hours: Math.floor(minutes / 60), minutes: minutes % 60 };
  return (
    <View style={styles.card}>
      <Picture source={seasonalArt('slot')} size={CARD.width} style={styles.whole} />
      <View style={styles.words}>
        <Text style={styles.count}>{i18n.t('LotteryTickets', { count: lottery.amount })}</Text>
        <Text style={[styles.time, isExpired && styles.over]}>
          {isExpired ? i18n.t('LotteryOver') : i18n.t('LotteryTimeLeft', timeLeft)}
        </Text>
      </View>
      <PressableOpacity
        activeOpacity={0.8}
        onPress={() => onDraw(lottery, isExpired)}
        style={[styles.button, isExpired && styles.faded]}
      >
        <Picture source={lotteryArt('button')} size={BUTTON} style={styles.whole} />
        <StrokeText
          text={i18n.t('LotteryDraw')}
          fontSize={0.058 * SCREEN_WIDTH}
          strokeColor="#B3126A"
          strokeWidth={6}
          align="center"
        />
      </PressableOpacity>
    </View>
  );
}

const CARD = { width: 0.95 * SCREEN_WIDTH, height: 0.33 * SCREEN_WIDTH };
const BUTTON = 0.26 * SCREEN_WIDTH;

const styles = StyleSheet.create({
  card: { ...CARD, marginTop: 0.01 * SCREEN_WIDTH },
  whole: { position: 'absolute', left: 0, top: 0, width: '100%', height: '100%' },
  words: {
    position: 'absolute',
    left: 0.31 * SCREEN_WIDTH,
    top: 0.047 * SCREEN_WIDTH,
    width: 0.287 * SCREEN_WIDTH,
    height: 0.22 * SCREEN_WIDTH,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 0.012 * SCREEN_WIDTH,
  },
  count: { fontSize: 0.05 * SCREEN_WIDTH, fontWeight: 'bold', color: '#5B2CB8' },
  time: { fontSize: 0.036 * SCREEN_WIDTH, color: '#7A4A20', textAlign: 'center' },
  over: { color: '#C2274A', fontWeight: 'bold' },
  button: {
    position: 'absolute',
    right: 0.055 * SCREEN_WIDTH,
    top: (CARD.height - BUTTON) / 2,
    width: BUTTON,
    height: BUTTON,
    alignItems: 'center',
    justifyContent: 'center',
  },
  faded: { opacity: 0.55 },
});
