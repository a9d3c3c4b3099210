import { useState } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View } from 'react-native';
import { i18n } from '@/i18n';
import { shownOffer, type Offer } from '@/platform/billing/shownOffer';
import { darkViolet } from '@/platform/candy';
import { FrameOverlay } from '@/platform/frame';
import { useValue } from '@/platform/useValue';
import { glossy, MotionView, Text } from '@/ui';

const SHEET_HEIGHT = 240;
const RISE_MS = 240;

/** Asks before the stand-in store sells something. */
export function PurchaseSheet() {
  const current = useValue(shownOffer);
  return current ? <OpenSheet offer={current} /> : null;
}

function OpenSheet({ offer: { name, localizedPrice, onBuy, onCancel } }: { offer: Offer }) {
  const [isPaying, setIsPaying] = useState(false);
  const handleCancel = () => {
    if (!isPaying) onCancel();
  };
  const handleBuy = () => {
    setIsPaying(true);
    void onBuy();
  };
  return (
    <FrameOverlay onBack={handleCancel}>
      <MotionView frames={[{ opacity: 0 }, {}]} duration={RISE_MS} style={styles.backdrop}>
        <Pressable
          style={StyleSheet.absoluteFill}
          onPress={handleCancel}
          accessibilityRole="button"
          accessibilityLabel={i18n.t('StoreClose')}
        />
        <MotionView
          frames={[{ y: SHEET_HEIGHT }, {}]}
          duration={RISE_MS}
          style={styles.sheet}
          accessibilityViewIsModal
        >
          <View style={styles.row}>
            <View style={styles.picture}>
              <View style={styles.handle} />
              <View style={styles.bag} />
            </View>
            <View style={styles.words}>
              <Text style={styles.name}>{name}</Text>
              <Text style={styles.note}>{i18n.t('StoreIsPractice')}</Text>
            </View>
            <Text style={styles.price}>{localizedPrice}</Text>
          </View>
          <Pressable
            onPress={handleBuy}
            disabled={isPaying}
            accessibilityRole="button"
            accessibilityLabel={i18n.t('StoreBuy')}
            style={({ pressed }) => [styles.button, styles.buy, pressed && styles.pressed]}
          >
            {isPaying ? (
              <ActivityIndicator color="#FFFFFF" />
            ) : (
              <Text style={[styles.label, styles.light]}>{i18n.t('StoreBuy')}</Text>
            )}
          </Pressable>
          <Pressable
            onPress={handleCancel}
            disabled={isPaying}
            accessibilityRole="button"
            accessibilityLabel={i18n.t('Cancel')}
            style={({ pressed }) => [styles.button, pressed && styles.pressed]}
          >
            <Text style={styles.label}>{i18n.t('Cancel')}</Text>
          </Pressable>
        </MotionView>
      </MotionView>
    </FrameOverlay>
  );
}

const styles = StyleSheet.create({
  backdrop: { flex: 1, justifyContent: 'flex-end', backgroundColor: darkViolet() },
  sheet: {
    paddingHorizontal: 20,
    paddingTop: 28,
    paddingBottom: 20,
    borderTopLeftRadius: 30,
    borderTopRightRadius: 30,
    backgroundColor: '#FFFFFF',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: 14, marginBottom: 24 },
  picture: {
    width: 60,
    height: 60,
    borderRadius: 20,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#FFECFC',
  },
  handle: {
    width: 18,
    height: 14,
    borderWidth: 3,
    borderBottomWidth: 0,
    borderTopLeftRadius: 9,
    borderTopRightRadius: 9,
    borderColor: '#D93A8E',
  },
  bag: {
    width: 32,
    height: 24,
    borderRadius: 5,
    borderBottomLeftRadius: 10,
    borderBottomRightRadius: 10,
    backgroundColor: '#FF54AF',
  },
  words: { flex: 1 },
  name: { fontSize: 18, fontWeight: '700', color: '#2B2440' },
  note: { marginTop: 3, fontSize: 13, color: '#6D6780' },
  price: { fontSize: 18, fontWeight: '700', color: '#2B2440' },
  button: { height: 52, borderRadius: 26, alignItems: 'center', justifyContent: 'center' },
  buy: { backgroundColor: '#FF54AF', ...glossy },
  pressed: { opacity: 0.75 },
  label: { fontSize: 17, fontWeight: '700', color: '#5D5675' },
  light: { color: '#FFFFFF' },
});
