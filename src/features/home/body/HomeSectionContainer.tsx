import type { ReactNode } from 'react';
import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { Text } from '@/ui';

interface HomeSectionContainerProps {
  /** "" for a section that needs none. */
  title: string;
  containerStyle?: StyleProp<ViewStyle>;
  titleStyle?: StyleProp<TextStyle>;
  children?: ReactNode;
}

/** One section of the home tab. */
export function HomeSectionContainer({
  title,
  containerStyle,
  titleStyle,
  children,
}: HomeSectionContainerProps) {
  return (
    <View style={[styles.section, containerStyle]}>
      {title !== '' && (
        <Text role="heading" style={[styles.title, titleStyle]}>
          {title}
        </Text>
      )}
      {children}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { alignSelf: 'stretch', marginHorizontal: 25 },
  title: { marginBottom: 10, fontSize: 18, fontWeight: 'bold' },
});
