import { useRoute, type RouteProp } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import type { TradeLogEntry } from '@/api/trades/records';
import { ItemDetailOverlay, type FidgetToShow } from '@/features/fidgets/items';
import { i18n } from '@/i18n';
import { navigate, useAuth, type MainParams } from '@/session';
import { Text, ThemeColors } from '@/ui';
import { Page } from '@/ui/page';
import { TradedFidgets } from './TradedFidgets';
import { TradeLogHeader } from './TradeLogHeader';
import { TraderLine } from './TraderLine';
import { MysteryBoxTag } from './MysteryBoxTag';
import { titleOf, tradeTime } from './tradeTexts';

/** One past trade: who gave what to whom. */
export function TradeLogDetailScreen() {
  const { log } = useRoute<RouteProp<MainParams, 'TradeLogDetail'>>().params ?? {};
  return (
    <Page header={<TradeLogHeader title={i18n.t('TradeLogDetail')} />}>{log && <Detail log={log} />}</Page>
  );
}

function Detail({ log }: { log: TradeLogEntry }) {
  const { enemy, room, receivedItems, sentItems } = log;
  const uid = useAuth((state) => state.userInfo.uid);
  const [itemToShow, setItemToShow] = useState<FidgetToShow>();
  const partner = enemy && (
    <TraderLine
      partner={enemy}
      isHost={room.hostUid === enemy.uid}
      onPress={() => navigate('Profile', { uid: enemy.uid })}
    />
  );
  const self = <TraderLine isHost={room.hostUid === uid} onPress={() => navigate('Profile', { uid })} />;
  return (
    <ScrollView contentContainerStyle={styles.content}>
      <View style={styles.head}>
        <View style={styles.line}>
          <Text style={styles.title}>{titleOf(log)}</Text>
          <MysteryBoxTag log={log} />
        </View>
        <View style={styles.line}>
          {room.hostUid === uid ? self : partner}
          <Text style={styles.time}>{tradeTime(log, 'DateWithYear')}</Text>
        </View>
      </View>
      <TradedFidgets giver={partner} items={receivedItems} direction="receive" onPressItem={setItemToShow} />
      <TradedFidgets giver={self} items={sentItems} direction="give" onPressItem={setItemToShow} />
      <ItemDetailOverlay itemToShow={itemToShow} setItemToShow={setItemToShow} showCount />
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  content: { paddingTop: 4, paddingBottom: 24 },
  head: { gap: 12, marginHorizontal: 20, marginBottom: 14 },
  line: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 10 },
  title: { flex: 1, fontSize: 18, lineHeight: 24, fontWeight: 'bold', color: ThemeColors.titleActive },
  time: { fontSize: 13, color: ThemeColors.lightblueGray },
});
