import { StyleSheet, View } from 'react-native';
import { AssetTypeList } from './assetTypes';
import { TypeButton } from './TypeButton';

interface TypeTabsProps {
  typeId: number;
  onChange: (id: number) => void;
}

export const TypeTabs = ({ typeId, onChange }: TypeTabsProps) => (
  <View role="tablist" style={styles.tabs}>
    {AssetTypeList.map((type) => (
      <TypeButton key={type.id} type={type} currentSelectedTypeId={typeId} setTypeId={onChange} />
    ))}
  </View>
);

const styles = StyleSheet.create({ tabs: { flexDirection: 'row', gap: 8 } });
