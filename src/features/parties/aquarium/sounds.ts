import { EVENT_CDN2_URL, EVENT_CDN_URL } from '@/api/config';

const soundUrl = (name: string) => `${EVENT_CDN2_URL}/wendlemoor/aquarium/sound/${name}.mp3`;

export const BUTTON_SOUND = soundUrl('button_sound');
/** Played when the player touches the mascot or picks up a jewel. */
export const SELECT_SOUND = soundUrl('oceans_select');
/** Played when the player gives the turtle a jewel; at the last jewel, `SUCCESS_SOUND` is played instead. */
export const TOUCH_SOUND = `${EVENT_CDN_URL}/aquarium_display/santaVillage/draw_touch_ornament_4.mp3`;
export const SUCCESS_SOUND = soundUrl('success_all_sound');
export const BUBBLE_SOUND = `${EVENT_CDN2_URL}/wendlemoor/christmas/eating_cookie.mp3`;
/** One for each of the first three touches of the ice, and one for all later touches. */
export const ICE_SOUNDS = [
  TOUCH_SOUND,
  ...['ice_open_sound2_v', 'ice_open_sound3_v', 'ice_break_sound_v'].map(soundUrl),
];
export const REVEAL_SOUND = soundUrl('hidden_sound');
export const MUSIC = `${EVENT_CDN_URL}/springAudition2025/display/bgm.mp3`;
