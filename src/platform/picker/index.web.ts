import { launchImageLibraryAsync } from 'expo-image-picker';
import type { PickedImage, Picker } from './contract';
import { toPickedImage } from './toPickedImage';

export type { PickedImage, Picker, PickOptions } from './contract';

async function scaleDown(image: PickedImage, factor: number): Promise<PickedImage> {
  const picture = new Image();
  picture.src = image.uri;
  await picture.decode();
  const canvas = document.createElement('canvas');
  canvas.width = Math.round(image.width * factor);
  canvas.height = Math.round(image.height * factor);
  canvas.getContext('2d')?.drawImage(picture, 0, 0, canvas.width, canvas.height);
  // A picture with see-through parts must stay one.
  const mimeType = image.mimeType === 'image/jpeg' ? 'image/jpeg' : 'image/png';
  return {
    uri: canvas.toDataURL(mimeType, 0.9),
    width: canvas.width,
    height: canvas.height,
    fileName: image.fileName.replace(/\.\w+$/, mimeType === 'image/jpeg' ? '.jpg' : '.png'),
    mimeType,
  };
}

export const picker: Picker = {
  async pickImage({ maxWidth = Infinity, maxHeight = Infinity } = {}) {
    const { assets } = await launchImageLibraryAsync({ mediaTypes: ['images'] });
    if (!assets?.[0]) return null;
    const image = toPickedImage(assets[0]);
    const factor = Math.min(maxWidth / image.width, maxHeight / image.height);
    return factor < 1 ? scaleDown(image, factor) : image;
  },
  async appendToForm(form, field, { uri, fileName }) {
    form.append(field, await (await fetch(uri)).blob(), fileName);
  },
};
