import type { ComponentProps } from 'react';
import { StyleSheet, View } from 'react-native';
import { FormInput, Text, ThemeColors } from '@/ui';

interface ProfileFieldProps extends ComponentProps<typeof FormInput> {
  title: string;
  value: string;
  maxLength: number;
}

/** A text field below its title and the number of its characters. */
export const ProfileField = ({ title, value, maxLength, containerStyle, ...rest }: ProfileFieldProps) => (
  <>
    <View style={styles.row}>
      <Text style={styles.title}>{title}</Text>
      <Text style={styles.count}>{`${value.length} / ${maxLength}`}</Text>
    </View>
    <FormInput
      {...rest}
      value={value}
      maxLength={maxLength}
      aria-label={title}
      autoCapitalize="none"
      autoCorrect={false}
      containerStyle={[styles.field, containerStyle]}
    />
  </>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 6, paddingBottom: 8 },
  title: { fontSize: 16, fontWeight: 'bold', color: ThemeColors.titleActive },
  count: { fontSize: 14, color: ThemeColors.lightblueGray },
  field: { width: '100%', marginTop: 0, marginBottom: 18, borderRadius: 18 },
});
