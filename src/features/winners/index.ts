export { KujiBillboard } from './KujiBillboard';
export { KujiBillboardModal } from './KujiBillboardModal';
export { KujiWinners } from './KujiWinners';
