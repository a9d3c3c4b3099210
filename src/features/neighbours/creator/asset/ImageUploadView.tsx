import { StyleSheet, View } from 'react-native';
import { i18n } from '@/i18n';
import { Text, ThemeColors } from '@/ui';
import { PicturePanel } from '../form/PicturePanel';
import { ImageUploader } from '../upload/ImageUploader';
import { assetTypeOf } from './assetTypes';

interface ImageUploadViewProps {
  typeId: number;
  imagePath: string;
  onChange: (imagePath: string) => void;
}

/** Lets the player upload the picture of an asset, in the shape that this kind of asset has on a map. */
export function ImageUploadView({ typeId, imagePath, onChange }: ImageUploadViewProps) {
  // `place` is the size of the field for the picture.
  const { imageTitle, guides, place } = assetTypeOf(typeId);
  const isWide = place.width > 2 * place.height;
  return (
    <PicturePanel title={i18n.t(imageTitle)}>
      <View style={[styles.content, isWide && styles.wide]}>
        <ImageUploader
          key={typeId}
          label={i18n.t(imageTitle)}
          imagePath={imagePath}
          onChange={onChange}
          style={[place, isWide && styles.full]}
        />
        <View style={styles.guides}>
          {guides.map((key) => (
            <Text key={key} style={styles.guide}>
              {`• ${i18n.t(key)}`}
            </Text>
          ))}
        </View>
      </View>
    </PicturePanel>
  );
}

const styles = StyleSheet.create({
  content: { flexDirection: 'row', alignItems: 'center', gap: 15 },
  wide: { flexDirection: 'column', alignItems: 'stretch' },
  full: { width: '100%' },
  guides: { flexShrink: 1, gap: 6 },
  guide: { fontSize: 13, lineHeight: 18, fontWeight: 'bold', color: ThemeColors.messageGray },
});
