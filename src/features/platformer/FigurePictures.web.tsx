import type { StyleProp, ViewStyle } from 'react-native';
import { unstable_createElement } from 'react-native-web';
import { keepPicture } from '@/platform/keepPicture';
import { sizedPicture } from '@/ui';
import type { Frames } from '@/ui/frames';
import { fittings } from './fittings';
import { paintedWith } from './paintedWith';

interface FigurePicturesProps {
  frames: Frames;
  pictures: readonly string[];
  size: number;
  style?: StyleProp<ViewStyle>;
}

/** One box whose background changes: a stack of pictures would be eleven elements for each player in the room. */
export function FigurePictures({ frames, pictures, size, style }: FigurePicturesProps) {
  const paint = (element: HTMLElement | null) => {
    const addresses = pictures.map((picture) => picture && sizedPicture(picture, size));
    for (const address of addresses) if (address) keepPicture(address);
    let wipe: (() => void) | undefined;
    const show = () => {
      wipe?.();
      const address = addresses[frames.get()];
      wipe = address ? paintedWith(address)(element) : undefined;
    };
    show();
    const forget = frames.subscribe(show);
    return () => {
      forget();
      wipe?.();
    };
  };
  return unstable_createElement('div', { ref: paint, style: [fittings.contain, style] });
}
