export { Picture as NoFadePicture } from '@/ui';
