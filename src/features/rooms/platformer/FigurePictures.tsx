export { FrameStack as FigurePictures } from '@/ui/frames';
