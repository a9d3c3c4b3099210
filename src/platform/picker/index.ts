import { manipulateAsync, SaveFormat } from 'expo-image-manipulator';
import type { Picker } from './contract';
import { pickImage, type ScaleDown } from './pickImage';

export type { PickedImage, Picker, PickOptions } from './contract';

const scaleDown: ScaleDown = ({ uri }, width, type) =>
  manipulateAsync(uri, [{ resize: { width } }], {
    format: type === 'image/jpeg' ? SaveFormat.JPEG : SaveFormat.PNG,
    compress: 0.9,
  });

export const picker: Picker = {
  pickImage: (options) => pickImage(options, scaleDown),
  async appendToForm(form, field, { uri, fileName, mimeType }) {
    // The phone's form takes a file by its address; the browser's types do not know that.
    form.append(field, { uri, name: fileName, type: mimeType } as unknown as Blob);
  },
};
