import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native';
import { ImageAssets, Picture, Text, ThemeColors } from '@/ui';

interface CubePriceViewProps {
  /** The former price; 0 for none. */
  fakePrice: number;
  price: number;
  containerStyle?: StyleProp<ViewStyle>;
}

export function CubePriceView({ fakePrice, price, containerStyle }: CubePriceViewProps) {
  return (
    <View style={[styles.row, containerStyle]}>
      <Picture source={ImageAssets.cube} style={styles.cube} />
      {fakePrice > 0 && <Text style={[styles.price, styles.former]}>{fakePrice}</Text>}
      <Text style={styles.price}>{price}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: 4 },
  cube: { width: 20, height: 20 },
  price: { fontSize: 13, fontWeight: 'bold' },
  former: { color: ThemeColors.darkGray, textDecorationLine: 'line-through' },
});
