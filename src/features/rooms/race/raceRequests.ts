import { PlaysAPI } from '@/api/plays';
import { lightsAt } from '@/api/plays/protocol';
import type { PlayInfo } from '@/api/plays/records';
import { throwIfRefused } from '@/api/throwIfRefused';
import type { PlayRequests } from '@/features/rooms/platformer';
import { live } from '@/platform/live';

export const raceRequests: PlayRequests<PlayInfo> = {
  create: (input) => PlaysAPI.createPlays(input),
  load: async (roomId) => (await throwIfRefused(PlaysAPI.getPlaysInfoByRoomIdV2({ roomId }))).playInfo,
  isOver: (race) => lightsAt(race, race.mapSetting.timeover, live.now()).remaining <= 0,
};
