import { StyleSheet, View } from 'react-native';
import { IMAGE_CDN_URL } from '@/api/config';
import { Picture } from '@/ui';

/** The little pictures, each with the colour of its tile. */
const colours = {
  notifications: '#FFE9A8',
  terms: '#FFDCC2',
  privacy: '#C9ECFF',
  email: '#D5D9FF',
  leave: '#FFD3DB',
  app: '#CBF1D7',
  blocked: '#F0DCCB',
  signOut: '#E5D3FF',
  contact: '#FFCDE8',
  friendPush: '#FFDCC2',
  invitePush: '#FFCDE8',
  chatPush: '#C9ECFF',
};

export type SettingPicture = keyof typeof colours;

/** A little picture on its coloured tile, at the beginning of a menu line. */
export function SettingPictureTile({ picture }: { picture: SettingPicture }) {
  return (
    <View style={[styles.tile, { backgroundColor: colours[picture] }]}>
      <Picture source={`${IMAGE_CDN_URL}/account/${picture}.png`} size={32} style={styles.toy} />
    </View>
  );
}

const styles = StyleSheet.create({
  tile: {
    width: 44,
    height: 44,
    borderRadius: 16,
    alignItems: 'center',
    justifyContent: 'center',
    boxShadow: 'inset 0 2px 1px rgba(255, 255, 255, 0.7), inset 0 -3px 0 rgba(90, 40, 120, 0.1)',
  },
  toy: { width: 32, height: 32 },
});
