import { StyleSheet, View } from 'react-native';
import { i18n } from '@/i18n';
import { useAuth } from '@/session';
import { gradient, Text, ThemeColors } from '@/ui';
import type { HomeScreenState } from '../state/useHomeScreenState';
import { MainButton } from './MainButton';

/** Trade and Draw, always at hand over the lower end of the tab. */
export function MainButtonsSection({ home }: { home: HomeScreenState }) {
  const ownsNothing = useAuth((state) => state.userItemCounts.length === 0);
  const { onPressMainButton } = home;
  return (
    <>
      <View style={styles.mist} pointerEvents="none" />
      <View style={styles.section} pointerEvents="box-none">
        {ownsNothing && (
          <View style={styles.notice}>
            <Text style={styles.first}>{i18n.t('NoFidgetsMessage1')}</Text>
            <Text style={styles.second}>{i18n.t('NoFidgetsMessage2')}</Text>
          </View>
        )}
        <View style={styles.buttons} pointerEvents="box-none">
          <MainButton title={i18n.t('Trade')} disabled={ownsNothing} onPress={onPressMainButton('trade')} />
          <MainButton title={i18n.t('Draw')} isPink={false} onPress={onPressMainButton('draw')} />
        </View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  mist: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    height: 130,
    ...gradient('linear-gradient(rgba(247, 247, 252, 0), rgba(247, 247, 252, 0.92) 75%)'),
  },
  section: { position: 'absolute', alignSelf: 'center', bottom: 20, gap: 14 },
  notice: {
    alignItems: 'center',
    gap: 4,
    paddingVertical: 12,
    paddingHorizontal: 14,
    borderRadius: 16,
    backgroundColor: 'rgba(0, 0, 0, 0.7)',
  },
  first: { fontSize: 14, fontWeight: 'bold', textAlign: 'center', color: ThemeColors.white },
  second: { fontSize: 12, fontWeight: 'bold', textAlign: 'center', color: ThemeColors.white },
  buttons: { flexDirection: 'row', justifyContent: 'center', gap: 15 },
});
