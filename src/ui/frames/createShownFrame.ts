import { createValue, type ObservableValue } from '@/platform/createValue';

/** Which picture of a `FrameStack` is shown; `set` changes it without a redraw. A number without a picture, such as -1, shows none. */
export type ShownFrame = ObservableValue<number>;

export const createShownFrame = (first = 0): ShownFrame => createValue(first);
