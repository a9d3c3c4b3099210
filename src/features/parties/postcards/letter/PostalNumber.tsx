import { StyleSheet, View } from 'react-native';
import { i18n } from '@/i18n';
import { StrokeText } from '@/ui';
import { NUMBER_PLACE, ofCardWidth } from './letterSize';

export const outlined = { color: '#131C86', strokeColor: '#FFFFFF', strokeWidth: 4 };

/** The number of a postcard, in its lower corner. */
export const PostalNumber = ({ number }: { number: string }) => (
  <View style={styles.place}>
    <StrokeText
      {...outlined}
      text={`${i18n.t('RafflePostalNumber')} ${number}`}
      fontSize={ofCardWidth(0.048)}
    />
  </View>
);

const styles = StyleSheet.create({ place: { position: 'absolute', ...NUMBER_PLACE } });
