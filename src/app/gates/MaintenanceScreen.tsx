import { StyleSheet } from 'react-native';
import { i18n } from '@/i18n';
import { useAuth } from '@/session';
import { Text } from '@/ui';
import { GateLink } from './GateLink';
import { GatePage } from './GatePage';

export function MaintenanceScreen() {
  const { notice } = useAuth((state) => state.maintenance);
  const { title, link } = i18n.language === 'ko' ? notice.ko : notice.en;
  return (
    <GatePage>
      <Text style={styles.title}>{i18n.t('UnderMaintenance')}</Text>
      <GateLink title={title} url={link} />
    </GatePage>
  );
}

const styles = StyleSheet.create({ title: { fontSize: 25, fontWeight: 'bold', textAlign: 'center' } });
