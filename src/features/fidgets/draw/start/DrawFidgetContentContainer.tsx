import { StyleSheet, View } from 'react-native';
import type { CollectionInfo } from '@/api/collections/records';
import { i18n } from '@/i18n';
import {
  playTapFeedback,
  faintBottomEdge,
  Icon,
  type IconName,
  ImageAssets,
  Picture,
  PressableOpacity,
  Text,
  ThemeColors,
  usePrimaryColor,
} from '@/ui';
import { canAddOne, canPay, QUICK_AMOUNTS } from './amounts';

interface DrawFidgetContentContainerProps {
  itemAmount: number;
  setItemAmount: (amount: number) => void;
  /** POP for one fidget. */
  price: number;
  /** The player's POP. */
  coin: number;
  /** The amount of a draw whose answer was lost. It can be chosen again, though its POP may be gone. */
  lostAmount: number | undefined;
  /** The collection from which the fidgets are drawn; undefined for the ordinary draw. */
  collection: CollectionInfo | undefined;
}

/** How many fidgets to draw, within what the player can pay. */
export function DrawFidgetContentContainer({
  itemAmount,
  setItemAmount,
  price,
  coin,
  lostAmount,
  collection,
}: DrawFidgetContentContainerProps) {
  const primaryColor = usePrimaryColor();
  const color = collection ? ThemeColors.skyBlue : primaryColor;
  const budget = { price, coin };
  const isLostDraw = itemAmount === lostAmount;
  const choose = (amount: number) => {
    playTapFeedback();
    setItemAmount(amount);
  };
  return (
    <View style={styles.column}>
      <Text style={styles.label}>{i18n.t('FidgetsDrawCount')}</Text>
      <View style={styles.line}>
        <StepButton
          icon="remove"
          label={i18n.t('LabelFewerFidgets')}
          disabled={itemAmount === 0}
          color={color}
          onPress={() => choose(itemAmount - 1)}
        />
        <Text style={styles.amount} aria-live="polite">
          {itemAmount}
        </Text>
        <StepButton
          icon="add"
          label={i18n.t('LabelMoreFidgets')}
          disabled={!canAddOne(itemAmount, budget) && itemAmount >= (lostAmount ?? 0)}
          color={color}
          onPress={() => choose(itemAmount + 1)}
        />
      </View>
      <View style={styles.line}>
        {QUICK_AMOUNTS.map((amount) => {
          const isSelected = amount === itemAmount;
          const isAffordable = canPay(amount, budget) || amount === lostAmount;
          return (
            <PressableOpacity
              key={amount}
              activeOpacity={0.6}
              disabled={!isAffordable}
              aria-pressed={isSelected}
              onPress={() => choose(amount)}
              style={[
                styles.quick,
                isSelected && { borderColor: color, backgroundColor: ThemeColors.white },
                !isAffordable && styles.halfSeen,
              ]}
            >
              <Text
                style={[styles.digit, isSelected && { color }, !isAffordable && { color: ThemeColors.gray }]}
              >
                {amount}
              </Text>
            </PressableOpacity>
          );
        })}
      </View>
      <View style={styles.required}>
        <Text style={styles.label}>{i18n.t('RequiredPOP')}</Text>
        <View style={styles.sum}>
          <Picture source={ImageAssets.coin} style={styles.coin} />
          <Text style={[styles.cost, !isLostDraw && !canPay(itemAmount, budget) && styles.tooMuch]}>
            {`${price * itemAmount} ${i18n.t('Pop')}`}
          </Text>
        </View>
      </View>
      {!isLostDraw && !canPay(1, budget) && <Text style={styles.advice}>{i18n.t('DrawNeedsPop')}</Text>}
    </View>
  );
}

interface StepButtonProps {
  icon: IconName;
  label: string;
  disabled: boolean;
  color: string;
  onPress: () => void;
}

function StepButton({ icon, label, disabled, color, onPress }: StepButtonProps) {
  return (
    <PressableOpacity
      activeOpacity={0.6}
      hitSlop={6}
      disabled={disabled}
      aria-label={label}
      onPress={onPress}
      style={[styles.step, disabled && styles.halfSeen]}
    >
      <Icon name={icon} size={26} color={color} />
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  column: { alignSelf: 'stretch', marginTop: 14, alignItems: 'center', gap: 12 },
  label: { fontSize: 14, color: ThemeColors.lightblueGray },
  line: { flexDirection: 'row', alignItems: 'center', gap: 10 },
  step: {
    width: 44,
    height: 44,
    borderRadius: 22,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: ThemeColors.bgPurple,
    ...faintBottomEdge,
  },
  amount: { width: 80, fontSize: 36, fontWeight: 'bold', textAlign: 'center' },
  quick: {
    width: 66,
    height: 40,
    borderRadius: 20,
    borderWidth: 2,
    borderColor: ThemeColors.bgPurple,
    backgroundColor: ThemeColors.bgPurple,
    alignItems: 'center',
    justifyContent: 'center',
  },
  halfSeen: { opacity: 0.5 },
  digit: { fontSize: 17, fontWeight: 'bold', color: ThemeColors.body },
  required: {
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingVertical: 10,
    paddingHorizontal: 14,
    borderRadius: 16,
    backgroundColor: ThemeColors.background,
  },
  sum: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  coin: { width: 22, height: 22 },
  cost: { fontSize: 17, fontWeight: 'bold' },
  advice: { fontSize: 13, lineHeight: 18, color: ThemeColors.lightblueGray, textAlign: 'center' },
  tooMuch: { color: ThemeColors.error },
});
