import { useState, type ReactNode } from 'react';
import { Pressable, type GestureResponderEvent } from 'react-native';
import { createSprite, SpriteView } from '@/platform/sprite';
import { MotionView } from '@/ui';

interface StripEntryProps {
  label: string;
  isSelected: boolean;
  width: number;
  /** Points that it gives way to a carried entry; nothing while none is carried. */
  shift: number | undefined;
  onPress: () => void;
  onLift: () => void;
  /** Points from where it was lifted. */
  onCarry: (distance: number) => void;
  onDrop: () => void;
  children: ReactNode;
}

const LIFT_MS = 300;

/** A button that a long press lifts out of its strip to be carried to another place. */
export function StripEntry({
  label,
  isSelected,
  width,
  shift,
  onPress,
  onLift,
  onCarry,
  onDrop,
  children,
}: StripEntryProps) {
  const [carried] = useState(() => createSprite());
  const [liftedAt, setLiftedAt] = useState<number>();
  const isLifted = liftedAt !== undefined;
  const [way, setWay] = useState({ from: 0, to: 0 });
  if (way.to !== (shift ?? 0)) setWay({ from: way.to, to: shift ?? 0 });

  const handleLongPress = ({ nativeEvent }: GestureResponderEvent) => {
    setLiftedAt(nativeEvent.pageX);
    carried.set({ scale: 1.15, zIndex: 1 });
    onLift();
  };
  const handleMove = ({ nativeEvent }: GestureResponderEvent) => {
    if (!isLifted) return;
    const distance = nativeEvent.pageX - liftedAt;
    carried.set({ x: distance });
    onCarry(distance);
  };
  const handlePressOut = () => {
    if (!isLifted) return;
    setLiftedAt(undefined);
    carried.set({ x: 0, scale: 1, zIndex: 0 });
    onDrop();
  };
  return (
    <MotionView
      // On the drop all stand in their new places at once.
      play={shift !== undefined}
      frames={[{ x: way.from }, { x: way.to }]}
      duration={160}
      style={{ width, zIndex: isLifted ? 1 : 0 }}
    >
      <SpriteView sprite={carried}>
        <Pressable
          {...({ onPressMove: handleMove } as object)}
          role="tab"
          aria-label={label}
          aria-selected={isSelected}
          cancelable={!isLifted}
          delayLongPress={LIFT_MS}
          pressRetentionOffset={1000}
          onPress={onPress}
          onLongPress={handleLongPress}
          onPressOut={handlePressOut}
        >
          {children}
        </Pressable>
      </SpriteView>
    </MotionView>
  );
}
