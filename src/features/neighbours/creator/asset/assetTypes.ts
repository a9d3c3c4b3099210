import { BACKGROUND_TYPE, FLOOR_TYPE, OBJECT_TYPE, PEDESTAL_TYPE } from '@/api/custom';
import type { TextKey } from '@/i18n';
import type { IconName } from '@/ui';

export interface AssetType {
  id: number;
  name: TextKey;
  icon: IconName;
  imageTitle: TextKey;
  guides: readonly [TextKey, TextKey];
  /** The size of the field for its picture in the form. */
  place: { width: number; height: number };
}

/** What maps are made of, in the order of the tabs. */
export const AssetTypeList: readonly AssetType[] = [
  {
    id: PEDESTAL_TYPE,
    name: 'Pedestal',
    icon: 'layers-outline',
    imageTitle: 'PedestalImage',
    guides: ['PedestalGuide1', 'PedestalGuide2'],
    place: { width: 315, height: 120 },
  },
  {
    id: OBJECT_TYPE,
    name: 'Object',
    icon: 'location-outline',
    imageTitle: 'ObjectImage',
    guides: ['ObjectGuide1', 'ObjectGuide2'],
    place: { width: 135, height: 135 },
  },
  {
    id: BACKGROUND_TYPE,
    name: 'Background',
    icon: 'image-outline',
    imageTitle: 'BackgroundImage',
    guides: ['BackgroundGuide1', 'BackgroundGuide2'],
    place: { width: 140, height: 210 },
  },
  {
    id: FLOOR_TYPE,
    name: 'Floor',
    icon: 'globe-outline',
    imageTitle: 'FloorImage',
    guides: ['FloorGuide1', 'FloorGuide2'],
    place: { width: 135, height: 135 },
  },
];

export const assetTypeOf = (id: number) => AssetTypeList.find((type) => type.id === id) ?? AssetTypeList[0]!;
