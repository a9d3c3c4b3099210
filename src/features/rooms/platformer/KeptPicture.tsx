export { Picture as KeptPicture } from '@/ui';
