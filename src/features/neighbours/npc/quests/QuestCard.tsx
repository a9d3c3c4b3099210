import { StyleSheet, View } from 'react-native';
import type { UserQuest } from '@/api/npc/records';
import { i18n } from '@/i18n';
import { Picture, softShadow, StrokeText, Text, ThemeColors } from '@/ui';
import { PillButton } from '@/ui/page';
import { rewardName } from '../rewardName';
import { isFinished, percentOf } from './questOrder';

export const QUEST_CARD_WIDTH = 250;
const PLUM = '#B0269A';

interface QuestCardProps {
  quest: UserQuest;
  isBusy: boolean;
  onPress: () => void;
}

/** A quest: its reward, its progress, and the button for the next step. */
export function QuestCard({ quest, isBusy, onPress }: QuestCardProps) {
  const { name, rewards } = quest.quest;
  const [reward] = rewards;
  const percent = percentOf(quest);
  const isDone = isFinished(quest);
  const step = i18n.t(isDone ? 'receiveQuestReward' : 'moveToQuest');
  return (
    <View style={[styles.card, isDone && styles.finished]}>
      <View style={styles.row}>
        <View style={styles.words}>
          {reward && (
            // The handwritten letters are thin: an outline in their own colour makes them bolder.
            <StrokeText
              text={rewardName(reward)}
              numberOfLines={1}
              fontSize={26}
              color={PLUM}
              strokeColor={PLUM}
              strokeWidth={1.4}
              style={styles.reward}
            />
          )}
          <Text numberOfLines={2} style={styles.name}>
            {name}
          </Text>
        </View>
        <View style={styles.dish}>
          <Picture source={reward?.imagePath} size={56} style={styles.picture} />
        </View>
      </View>
      <View style={styles.row}>
        <View style={styles.words}>
          <Text style={styles.percent}>{`${percent}%`}</Text>
          <View style={styles.track}>
            <View style={[styles.filled, { width: `${Math.min(percent, 100)}%` }]} />
          </View>
        </View>
        <PillButton
          text={step}
          label={`${step}: ${name}`}
          tone={isDone ? 'candy' : 'soft'}
          isBusy={isBusy}
          onPress={onPress}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    width: QUEST_CARD_WIDTH,
    gap: 12,
    padding: 14,
    borderRadius: 22,
    borderWidth: 2,
    borderColor: ThemeColors.white,
    backgroundColor: ThemeColors.white,
    ...softShadow,
  },
  finished: { borderColor: ThemeColors.primary },
  row: { flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1 },
  reward: { lineHeight: 30 },
  name: { minHeight: 36, fontSize: 14, lineHeight: 18, color: ThemeColors.titleActive },
  dish: {
    width: 64,
    height: 64,
    borderRadius: 32,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: '#F6EBFF',
  },
  picture: { width: 54, height: 54 },
  percent: { marginBottom: 4, fontSize: 12, fontWeight: 'bold', color: ThemeColors.lightblueGray },
  track: { height: 8, borderRadius: 4, overflow: 'hidden', backgroundColor: ThemeColors.inputBackground },
  filled: { height: 8, borderRadius: 4, backgroundColor: ThemeColors.primary },
});
