import type { ImagePickerAsset } from 'expo-image-picker';
import type { PickedImage } from './contract';

export function toPickedImage({ uri, width, height, fileName, mimeType }: ImagePickerAsset): PickedImage {
  const type = mimeType ?? 'image/jpeg';
  return { uri, width, height, fileName: fileName ?? `photo.${type.split('/')[1]}`, mimeType: type };
}
