import { StyleSheet, View, type StyleProp, type TextStyle, type ViewStyle } from 'react-native';
import { i18n } from '@/i18n';
import { MotionView } from '@/platform/motion';
import { ImageAssets, ThemeColors } from '../theme';
import { Picture, Text } from '../widgets';
import { useWaitsLong } from './useWaitsLong';

interface LoadingComponentProps {
  title?: string;
  description?: string;
  containerStyle?: StyleProp<ViewStyle>;
  titleTextStyle?: StyleProp<TextStyle>;
  descriptionTextStyle?: StyleProp<TextStyle>;
}

/** Fills a page until its content is there: empty for a moment, then with the hopping character. */
export function LoadingComponent({
  title,
  description,
  containerStyle,
  titleTextStyle,
  descriptionTextStyle,
}: LoadingComponentProps) {
  const waitsLong = useWaitsLong();
  const label = title ?? i18n.t('LabelLoading');
  if (!waitsLong) return <View role="status" aria-label={label} style={[styles.page, containerStyle]} />;
  return (
    <MotionView
      frames={[{ opacity: 0 }, {}]}
      duration={150}
      // Otherwise an iPhone's screen reader would find an empty page. A `title` it reads as a text.
      accessible={!title}
      role="status"
      aria-label={label}
      style={[styles.page, containerStyle]}
    >
      <Picture source={ImageAssets.loadingRiriro} style={styles.picture} />
      {title && <Text style={[styles.title, titleTextStyle]}>{title}</Text>}
      {description && <Text style={[styles.description, descriptionTextStyle]}>{description}</Text>}
    </MotionView>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: 10, padding: 24 },
  picture: { width: 80, height: 80 },
  title: { fontSize: 18, color: ThemeColors.body, textAlign: 'center' },
  description: { fontSize: 14, color: ThemeColors.lightblueGray, textAlign: 'center' },
});
