import { Asset } from 'expo-asset';
import type { SoundSource } from './contract';

/** A packaged file comes as a number or as its own address, depending on the tool that built the page. */
export const findAddress = (source: SoundSource) =>
  typeof source === 'string' ? source : Asset.fromModule(source).uri;
