export { InteractivePreview } from './InteractivePreview';
export { wobble } from './wobble';
