import { StyleSheet, View } from 'react-native';
import { UploadFidgetType, UploadImageType } from '@/api/custom';
import { i18n } from '@/i18n';
import { SCREEN_WIDTH, Text, ThemeColors } from '@/ui';
import { InteractivePreview } from '@/ui/squish';
import { ImageUploader } from '../upload/ImageUploader';
import { hasPictures, type FidgetDraft } from './fidgetDraft';
import { LinkButton } from './LinkButton';
import { PicturePanel } from './PicturePanel';

const SLOT_SIZE = Math.floor((SCREEN_WIDTH - 2 * (20 + 16)) * 0.45);
const conditions = ['UploadFile', 'EmptyBackgroundPNG', 'Under5MB'] as const;

interface ImageSubmitComponentProps {
  draft: FidgetDraft;
  onUpload: (place: UploadImageType, imagePath: string) => void;
  /** Called when the player asks about fidgets that change when they are tapped. */
  onExplain: () => void;
  /** Called when the player wants a fidget with one picture after all. */
  onMakeCommon: () => void;
}

/** Lets the player upload the picture of a fidget, or the two pictures of a fidget that changes when it is tapped. */
export function ImageSubmitComponent({
  draft,
  onUpload,
  onExplain,
  onMakeCommon,
}: ImageSubmitComponentProps) {
  if (draft.uploadFidgetType === UploadFidgetType.INTERACTIVE) {
    return (
      <PicturePanel
        title={i18n.t('FidgetImage')}
        right={<LinkButton text={i18n.t('DontMakeTappyFidget')} onPress={onMakeCommon} />}
      >
        <View style={styles.places}>
          <PictureSlot
            caption={i18n.t('BeforeTab')}
            imagePath={draft.originalImage}
            onChange={(imagePath) => onUpload(UploadImageType.original, imagePath)}
          />
          <PictureSlot
            caption={i18n.t('AfterTab')}
            imagePath={draft.pressedImage}
            onChange={(imagePath) => onUpload(UploadImageType.pressed, imagePath)}
          />
        </View>
        {hasPictures(draft) && <Preview {...draft} />}
      </PicturePanel>
    );
  }
  const isAttached = hasPictures(draft);
  return (
    <PicturePanel title={i18n.t('FidgetImage')}>
      <View style={styles.places}>
        <ImageUploader
          label={i18n.t('UploadFile')}
          imagePath={draft.originalImage}
          onChange={(imagePath) => onUpload(UploadImageType.original, imagePath)}
          style={styles.place}
        />
        <View style={styles.conditions}>
          {conditions.map((key) => (
            <Text key={key} style={[styles.condition, isAttached && styles.met]}>
              {`• ${i18n.t(key)}`}
            </Text>
          ))}
          <LinkButton text={i18n.t('AskInteractiveFidget')} onPress={onExplain} />
        </View>
      </View>
    </PicturePanel>
  );
}

interface PictureSlotProps {
  caption: string;
  imagePath: string;
  onChange: (imagePath: string) => void;
}

const PictureSlot = ({ caption, imagePath, onChange }: PictureSlotProps) => (
  <View style={styles.captioned}>
    <ImageUploader label={caption} imagePath={imagePath} onChange={onChange} style={styles.place} />
    <Text aria-hidden style={[styles.caption, !imagePath && styles.asking]}>
      {caption}
    </Text>
  </View>
);

const Preview = ({ originalImage, pressedImage }: FidgetDraft) => (
  <View style={styles.captioned}>
    <View style={styles.preview}>
      <InteractivePreview
        key={originalImage + pressedImage}
        label={i18n.t('Preview')}
        defaultImagePath={originalImage}
        pressedImagePath={pressedImage}
        size={SLOT_SIZE}
      />
    </View>
    <Text aria-hidden style={styles.caption}>
      {i18n.t('Preview')}
    </Text>
  </View>
);

const styles = StyleSheet.create({
  places: { flexDirection: 'row', justifyContent: 'space-between', gap: 14 },
  place: { width: SLOT_SIZE, height: SLOT_SIZE },
  conditions: { flex: 1, justifyContent: 'center', gap: 7 },
  condition: { fontSize: 13, lineHeight: 18, fontWeight: 'bold', color: '#E0268E' },
  met: { color: ThemeColors.messageGray },
  captioned: { alignItems: 'center', gap: 8 },
  caption: { fontSize: 13, fontWeight: 'bold', color: ThemeColors.darkGray },
  asking: { color: '#E0268E' },
  preview: {
    borderWidth: 2,
    borderColor: '#F3DCF0',
    borderRadius: 18,
    overflow: 'hidden',
    backgroundColor: '#FFF6FC',
  },
});
