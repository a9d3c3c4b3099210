export { KujiWinners } from './KujiWinners';
export { useAnnounces } from './useAnnounces';
