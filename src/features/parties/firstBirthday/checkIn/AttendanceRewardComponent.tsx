import { StyleSheet } from 'react-native';
import type { AttendanceReward } from '@/api/firstAnniversary';
import { i18n } from '@/i18n';
import { CommonCenterModal, CornerCross, Picture, SCREEN_WIDTH, Text, ThemeColors } from '@/ui';

interface AttendanceRewardComponentProps {
  day: number;
  reward: AttendanceReward;
  closeModal: () => void;
}

/** Shows the present of one day in large, whether or not the player has got it yet. */
export function AttendanceRewardComponent({ day, reward, closeModal }: AttendanceRewardComponentProps) {
  const title = i18n.t('BonusOfDay', { day });
  return (
    <CommonCenterModal isModal onBackdropPress={closeModal} overlayStyle={styles.card} label={title}>
      <CornerCross onPress={closeModal} />
      <Text role="heading" style={styles.title}>
        {title}
      </Text>
      <Picture source={reward.imagePath} size={PICTURE} style={styles.picture} />
      <Text style={styles.name}>{reward.name}</Text>
      {reward.item === 'inventory' && <Text style={styles.note}>{i18n.t('BonusShelfNote')}</Text>}
    </CommonCenterModal>
  );
}

const PICTURE = 0.36 * SCREEN_WIDTH;

const styles = StyleSheet.create({
  card: { width: 0.72 * SCREEN_WIDTH, alignItems: 'center', gap: 10, padding: 22 },
  title: { fontSize: 17, fontWeight: 'bold', color: ThemeColors.titleActive },
  picture: { width: PICTURE, height: PICTURE },
  name: { fontSize: 20, fontWeight: 'bold', textAlign: 'center', color: ThemeColors.primary },
  note: { fontSize: 14, lineHeight: 20, textAlign: 'center', color: ThemeColors.body },
});
