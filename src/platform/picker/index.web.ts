import type { Picker } from './contract';
import { pickImage, type ScaleDown } from './pickImage';

export type { PickedImage, Picker } from './contract';

const scaleDown: ScaleDown = async (image, width, type) => {
  const picture = new Image();
  picture.src = image.uri;
  await picture.decode();
  const canvas = document.createElement('canvas');
  canvas.width = width;
  canvas.height = Math.round((image.height * width) / image.width);
  canvas.getContext('2d')?.drawImage(picture, 0, 0, canvas.width, canvas.height);
  return { uri: canvas.toDataURL(type, 0.9), width, height: canvas.height };
};

export const picker: Picker = {
  pickImage: (options) => pickImage(options, scaleDown),
  async appendToForm(form, field, { uri, fileName }) {
    form.append(field, await (await fetch(uri)).blob(), fileName);
  },
};
