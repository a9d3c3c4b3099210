import { memo } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { CHAT_STATUS } from '@/api/chat/records';
import { i18n } from '@/i18n';
import { timeStampToDateTime } from '@/i18n/time';
import { Icon, PressableOpacity, Text, ThemeColors } from '@/ui';
import type { ShownMessage } from '../room/messageList';
import { describeRow } from './rowRules';

interface ChatTimeCheckerProps {
  messageStatus: ShownMessage['status'];
  chat: ShownMessage;
  /** The next older message. */
  nextChat: ShownMessage | undefined;
  onSendAgain?: (chat: ShownMessage) => void;
}

/** Whether a message is still being sent or has failed; otherwise the time when it was written. */
export const ChatTimeChecker = memo(function ChatTimeChecker({
  messageStatus,
  chat,
  nextChat,
  onSendAgain,
}: ChatTimeCheckerProps) {
  if (messageStatus === CHAT_STATUS.fail)
    return (
      <View style={styles.failed}>
        <Text style={styles.fail}>{i18n.t('FailToSendChat')}</Text>
        <PressableOpacity
          activeOpacity={0.6}
          hitSlop={6}
          aria-label={i18n.t('LabelSendAgain')}
          onPress={() => onSendAgain?.(chat)}
          style={styles.again}
        >
          <Icon name="refresh" size={18} color={ThemeColors.white} />
        </PressableOpacity>
      </View>
    );
  if (messageStatus === CHAT_STATUS.sending) {
    if (chat.isWaiting) return <Text style={styles.time}>{i18n.t('WaitingForConnection')}</Text>;
    return (
      <ActivityIndicator size={14} color={ThemeColors.primaryLight} aria-label={i18n.t('LabelLoading')} />
    );
  }
  if (!describeRow(chat, nextChat).hasTime) return null;
  return <Text style={styles.time}>{timeStampToDateTime(chat.createdAt)}</Text>;
});

const styles = StyleSheet.create({
  time: { flexShrink: 0, fontSize: 12, color: ThemeColors.lightblueGray },
  failed: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  fail: { fontSize: 12, fontWeight: 'bold', color: ThemeColors.darkGray },
  again: {
    width: 30,
    height: 30,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ThemeColors.error,
  },
});
