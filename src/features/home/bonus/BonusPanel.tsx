import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { IMAGE_CDN_URL } from '@/platform/settings';
import { CornerCross, dialogCard, gradient, letterRim, Picture, SCREEN_WIDTH, Text, ThemeColors } from '@/ui';

interface BonusPanelProps {
  title: string;
  onDismiss: () => void;
  children: ReactNode;
}

/** The sheet of the daily rewards: a ribbon is tied around its head. */
export const BonusPanel = ({ title, onDismiss, children }: BonusPanelProps) => (
  <View style={styles.panel}>
    <View style={styles.ribbon}>
      <Picture source={`${IMAGE_CDN_URL}/home/ribbon.png`} size={RIBBON} isPreloaded style={styles.cloth} />
      <Text role="heading" numberOfLines={1} style={styles.title}>
        {title}
      </Text>
    </View>
    {children}
    <CornerCross onPress={onDismiss} />
  </View>
);

const WIDTH = SCREEN_WIDTH * 0.84;
const RIBBON = WIDTH * 0.8;

const styles = StyleSheet.create({
  panel: {
    width: WIDTH,
    paddingHorizontal: 16,
    paddingBottom: 18,
    ...dialogCard,
    ...gradient('linear-gradient(#FFF1FA, #FFFFFF 45%)'),
  },
  ribbon: {
    alignSelf: 'center',
    width: RIBBON,
    height: (RIBBON * 200) / 840,
    marginTop: -18,
    marginBottom: 12,
    alignItems: 'center',
  },
  cloth: { position: 'absolute', width: '100%', height: '100%' },
  title: {
    maxWidth: '74%',
    marginTop: RIBBON * 0.045,
    fontSize: 21,
    lineHeight: 28,
    fontWeight: 'bold',
    color: ThemeColors.white,
    ...letterRim,
  },
});
