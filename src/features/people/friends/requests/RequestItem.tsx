import { memo } from 'react';
import type { RequestWithBasicUserInfo } from '@/api/friend';
import type { BasicUserInfo } from '@/api/records';
import { i18n } from '@/i18n';
import { PillButton } from '@/ui/page';
import { PlayerRow } from '@/ui/players';

interface RequestItemProps {
  request: RequestWithBasicUserInfo;
  onPress: (sender: BasicUserInfo) => void;
  onAnswer: (request: RequestWithBasicUserInfo, answer: 'accept' | 'reject') => void;
}

/** A friend request, with buttons to accept and to reject it. */
export const RequestItem = memo(function RequestItem({ request, onPress, onAnswer }: RequestItemProps) {
  const { requestSender } = request;
  const name = `@${requestSender.username}`;
  return (
    <PlayerRow player={requestSender} onPress={() => onPress(requestSender)}>
      <PillButton
        text={i18n.t('Accept')}
        label={`${i18n.t('Accept')}, ${name}`}
        tone="sky"
        onPress={() => onAnswer(request, 'accept')}
      />
      <PillButton
        text={i18n.t('Reject')}
        label={`${i18n.t('Reject')}, ${name}`}
        tone="soft"
        onPress={() => onAnswer(request, 'reject')}
      />
    </PlayerRow>
  );
});
