import { TextInput } from 'react-native';
import Animated, { makeMutable, useAnimatedProps, useAnimatedStyle } from 'react-native-reanimated';
import type { SharedValue } from 'react-native-reanimated';
import type {
  CreateSprite,
  CreateSpriteText,
  Sprite,
  SpriteState,
  SpriteText,
  SpriteTextViewComponent,
  SpriteViewComponent,
} from './contract';
import { REST } from './spriteState';

export type { Sprite, SpriteState, SpriteText } from './contract';
export { startFrameLoop } from './startFrameLoop';

const sprites = new WeakMap<Sprite, SharedValue<SpriteState>>();
const texts = new WeakMap<SpriteText, SharedValue<string>>();

export const createSprite: CreateSprite = (initial) => {
  // Kept on this side as well: reading the shared value back would wait for the drawing thread.
  let state: SpriteState = { ...REST, ...initial };
  const shared = makeMutable(state);
  const sprite: Sprite = {
    get: () => state,
    set(change) {
      state = { ...state, ...change };
      shared.set(state);
    },
  };
  sprites.set(sprite, shared);
  return sprite;
};

export const createSpriteText: CreateSpriteText = (initial = '') => {
  let current = initial;
  const shared = makeMutable(current);
  const text: SpriteText = {
    get: () => current,
    set(next) {
      current = next;
      shared.set(next);
    },
  };
  texts.set(text, shared);
  return text;
};

export const SpriteView: SpriteViewComponent = ({ sprite, children, style, pointerEvents }) => {
  const shared = sprites.get(sprite);
  const moved = useAnimatedStyle(() => {
    const { x, y, scale, scaleX, scaleY, rotation, opacity, zIndex, width, height } = shared?.get() ?? REST;
    return {
      opacity,
      transform: [
        { translateX: x },
        { translateY: y },
        { rotate: `${rotation}deg` },
        { scaleX: scale * scaleX },
        { scaleY: scale * scaleY },
      ],
      ...(zIndex === undefined ? undefined : { zIndex }),
      ...(width === undefined ? undefined : { width }),
      ...(height === undefined ? undefined : { height }),
    };
  });
  return (
    <Animated.View style={[style, moved]} pointerEvents={pointerEvents}>
      {children}
    </Animated.View>
  );
};

/** The one view of the toolkit whose text can change without a redraw is a text field. */
const AnimatedField = Animated.createAnimatedComponent(TextInput);

export const SpriteTextView: SpriteTextViewComponent = ({ text, style }) => {
  const shared = texts.get(text);
  // `text` is how the native field calls its content; its types know only `value`.
  const animatedProps = useAnimatedProps(() => ({ text: shared?.get() ?? '' }) as object);
  return (
    <AnimatedField
      animatedProps={animatedProps}
      defaultValue={text.get()}
      editable={false}
      pointerEvents="none"
      allowFontScaling={false}
      style={[{ padding: 0 }, style]}
    />
  );
};
