import type { FramePlace } from './measureFrame';

/**
 * The app may be moved and scaled within the page, but everything in it (drags, gestures, lists that measure their rows)
 * expects positions in the app's own units. So the positions that the browser reports are converted here, once, for the
 * app and its libraries alike.
 */
let place: Pick<FramePlace, 'left' | 'top' | 'scale'> = { left: 0, top: 0, scale: 1 };
let isConverting = false;

export function setFramePlace(next: FramePlace) {
  place = next;
  if (next.isFramed && !isConverting) {
    isConverting = true;
    convertPositions();
  }
}

function convertPositions() {
  const toX = (x: number) => (x - place.left) / place.scale;
  const toY = (y: number) => (y - place.top) / place.scale;
  const toLength = (length: number) => length / place.scale;

  convert(MouseEvent.prototype, ['clientX', 'pageX', 'x'], toX);
  convert(MouseEvent.prototype, ['clientY', 'pageY', 'y'], toY);
  convert(MouseEvent.prototype, ['movementX', 'movementY'], toLength);
  // Some browsers define `Touch` only on devices with a touch screen.
  if (typeof Touch !== 'undefined') {
    convert(Touch.prototype, ['clientX', 'pageX'], toX);
    convert(Touch.prototype, ['clientY', 'pageY'], toY);
  }

  const measure = Object.getOwnPropertyDescriptor(Element.prototype, 'getBoundingClientRect')?.value as (
    this: Element,
  ) => DOMRect;
  Element.prototype.getBoundingClientRect = function getBoundingClientRect() {
    const { x, y, width, height } = measure.call(this);
    return new DOMRect(toX(x), toY(y), toLength(width), toLength(height));
  };
}

function convert(prototype: object, names: string[], toFrame: (value: number) => number) {
  for (const name of names) {
    const original = Object.getOwnPropertyDescriptor(prototype, name);
    if (!original?.get) continue;
    Object.defineProperty(prototype, name, {
      ...original,
      get(this: object): number {
        return toFrame(original.get?.call(this) as number);
      },
    });
  }
}
