import { launchImageLibraryAsync } from 'expo-image-picker';
import type { Picker } from './contract';
import { toPickedImage } from './toPickedImage';

export type { PickedImage, Picker, PickOptions } from './contract';

export const picker: Picker = {
  async pickImage() {
    const { assets } = await launchImageLibraryAsync({ mediaTypes: ['images'] });
    return assets?.[0] ? toPickedImage(assets[0]) : null;
  },
  async appendToForm(form, field, { uri, fileName, mimeType }) {
    // The phone's form takes a file by its address; the browser's types do not know that.
    form.append(field, { uri, name: fileName, type: mimeType } as unknown as Blob);
  },
};
