export { KujiBillboard } from './KujiBillboard';
export { KujiBillboardModal } from './KujiBillboardModal';
