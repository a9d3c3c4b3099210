import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { SocialMediaKind } from '@/api/records';
import { i18n, type TextKey } from '@/i18n';
import { CommonCenterModal, Icon, Picture, PressableOpacity, Text, ThemeColors } from '@/ui';
import { SocialLinkDialog } from './SocialLinkDialog';

interface EditUserSocialMediaInputProps {
  kind: SocialMediaKind;
  /** '' for none. */
  url: string;
  onChange: (url: string) => void;
}

/** One social network's row in the profile editor: the player adds, changes or removes their link. */
export function EditUserSocialMediaInput({ kind, url, onChange }: EditUserSocialMediaInputProps) {
  const [isOpen, setIsOpen] = useState(false);
  const social = i18n.t(kind.name as TextKey);
  const open = () => setIsOpen(true);
  return (
    <View style={styles.row}>
      <Picture source={kind.imagePath} size={36} style={styles.logo} />
      {url === '' ? (
        <PressableOpacity activeOpacity={0.6} onPress={open} style={styles.add}>
          <Icon name="add" size={18} color="#D92B8A" />
          <Text style={styles.addText}>{i18n.t('AddSocialMedia', { social })}</Text>
        </PressableOpacity>
      ) : (
        <>
          <PressableOpacity
            activeOpacity={0.6}
            aria-label={`${social}: ${url}, ${i18n.t('LabelEdit')}`}
            onPress={open}
            style={styles.link}
          >
            <Text numberOfLines={1} style={styles.url}>
              {url}
            </Text>
            <Icon name="create" size={16} color={ThemeColors.primary} />
          </PressableOpacity>
          <PressableOpacity
            activeOpacity={0.6}
            hitSlop={4}
            aria-label={i18n.t('LabelRemoveLink', { social })}
            onPress={() => onChange('')}
            style={styles.bin}
          >
            <Icon name="trash-outline" size={20} color={ThemeColors.lightblueGray} />
          </PressableOpacity>
        </>
      )}
      <CommonCenterModal isModal={isOpen} setIsModal={setIsOpen} label={i18n.t('AddSocialMedia', { social })}>
        <SocialLinkDialog kind={kind} onClose={() => setIsOpen(false)} onChange={onChange} />
      </CommonCenterModal>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 12, minHeight: 64 },
  logo: { width: 36, height: 36 },
  add: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
    height: 44,
    borderRadius: 22,
    backgroundColor: '#FFE6F4',
  },
  addText: { fontSize: 15, color: '#D92B8A' },
  link: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: 8, height: 44 },
  url: { flexShrink: 1, fontSize: 15, color: ThemeColors.titleActive },
  bin: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
});
