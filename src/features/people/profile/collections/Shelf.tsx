import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { gradient } from '@/ui';

/** A wooden board on the wall with something on it. */
export const Shelf = ({ children }: { children: ReactNode }) => (
  <View style={styles.shelf}>
    <View style={styles.things}>{children}</View>
    <View style={styles.board} />
    <View style={styles.brackets}>
      <View style={styles.bracket} />
      <View style={styles.bracket} />
    </View>
  </View>
);

const styles = StyleSheet.create({
  shelf: { width: '100%', maxWidth: 330 },
  things: {
    flexDirection: 'row',
    justifyContent: 'center',
    gap: 10,
    paddingHorizontal: 12,
    paddingBottom: 2,
  },
  board: {
    height: 15,
    borderRadius: 7,
    backgroundColor: '#E8A95C',
    ...gradient('linear-gradient(#FFE0A8, #E8A95C 65%, #B5713A)'),
    boxShadow: '0 5px 10px rgba(70, 30, 60, 0.25)',
  },
  brackets: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 34 },
  bracket: {
    width: 13,
    height: 16,
    borderBottomLeftRadius: 7,
    borderBottomRightRadius: 7,
    backgroundColor: '#B5713A',
  },
});
