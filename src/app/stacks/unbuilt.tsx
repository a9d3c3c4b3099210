import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { i18n, type TextKey } from '@/i18n';
import { useBackButtonLeaves, useGoBack } from '@/session';
import { FontText, LongButton } from '@/ui';

function UnbuiltScreen({ title }: { title: string }) {
  const navigation = useNavigation();
  const goBack = useGoBack();
  // A tab has nothing below it: its way back is home.
  const handleBack = () => goBack({ reset: !navigation.canGoBack() });
  useBackButtonLeaves(handleBack);
  return (
    <View
      style={{ flex: 1, alignItems: 'center', justifyContent: 'center', gap: 16, backgroundColor: '#FFF8FD' }}
    >
      <FontText style={{ fontSize: 30 }} accessibilityRole="header">
        {title}
      </FontText>
      <FontText style={{ fontSize: 18 }}>{i18n.t('NotBuiltYet')}</FontText>
      <LongButton text={i18n.t('LabelBack')} onPress={handleBack} />
    </View>
  );
}

/** Stands for a screen that is still to come. */
export const unbuilt = (title: TextKey) => () => <UnbuiltScreen title={i18n.t(title)} />;
