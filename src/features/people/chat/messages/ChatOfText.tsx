import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ChatMessage } from '@/api/chat/records';
import { useAuth } from '@/session';
import { gradient, SCREEN_WIDTH, Text, ThemeColors } from '@/ui';

export const ChatOfText = memo(function ChatOfText({ chat }: { chat: ChatMessage }) {
  const isOwn = useAuth((state) => state.userInfo.uid === chat.senderUid);
  return (
    <View style={[styles.bubble, isOwn ? styles.own : styles.other]}>
      <Text selectable style={styles.text}>
        {chat.content}
      </Text>
    </View>
  );
});

const CORNER = 20;

const styles = StyleSheet.create({
  bubble: {
    flexShrink: 1,
    maxWidth: SCREEN_WIDTH * 0.7,
    paddingHorizontal: 15,
    paddingVertical: 10,
    borderRadius: CORNER,
  },
  own: {
    borderBottomRightRadius: 6,
    backgroundColor: ThemeColors.inputBackground,
    ...gradient('linear-gradient(160deg, #EBDDFF, #FFD9EE)'),
  },
  other: {
    borderTopLeftRadius: 6,
    borderWidth: 1,
    borderColor: ThemeColors.lighterGray,
    backgroundColor: ThemeColors.white,
  },
  text: { fontSize: 16, lineHeight: 22, color: ThemeColors.titleActive },
});
