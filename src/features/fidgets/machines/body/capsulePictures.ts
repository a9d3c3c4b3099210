import { EVENT_CDN_URL } from '@/api/config';

export type MachineType = 'tomato' | 'sunflower' | 'rain' | 'coinExchange';

/**
 * The capsules of each machine: `Bu_B_1` holds the character `Bu`, is blue (`B`), and leans one way (1) or the other (3).
 * `tmt` and `sf` name the machine: tomato and sunflower.
 */
const LISTS: Readonly<Record<MachineType, string>> = {
  tomato:
    'Bu_B_1 Bu_G_3 Bu_P_3 Bu_Pu_1 Bu_Y_1 Fu_B_1 Fu_G_3 Fu_P_3 Fu_Pu_1 Fu_Y_1 Ha_tmt_B_3 Ha_tmt_G_1 Ha_tmt_P_1 Ha_tmt_Pu_3 Ha_tmt_Y_3 Me_tmt_B_1 Me_tmt_B_3 Me_tmt_G_1 Me_tmt_G_3 Me_tmt_P_1 Me_tmt_P_3 Me_tmt_Pu_1 Me_tmt_Pu_3 Me_tmt_Y_1 Me_tmt_Y_3 Pa_B_3 Pa_G_1 Pa_P_1 Pa_Pu_3 Pa_Y_3',
  sunflower:
    'Ha_B_1 Ha_sf_B_3 Ha_sf_G_1 Ha_sf_G_3 Ha_sf_P_1 Ha_sf_P_3 Ha_sf_Pu_1 Ha_sf_Pu_3 Ha_sf_Y_3 Me_sf_B_1 Me_sf_G_3 Me_sf_P_3 Me_sf_Pu_1 Me_sf_Y_1 Mis_B_3 Mis_G_1 Mis_P_1 Mis_Pu_3 Mis_Y_3 Ne_B_3 Ne_G_1 Ne_P_1 Ne_Pu_3 Ne_Y_3 Sa_B_1 Sa_G_3 Sa_P_3 Sa_Pu_1 Sa_Y_1',
  rain: 'Li_B_1 Li_G_3 Li_P_3 Li_Pu_1 Li_Y_1 Ma_B_1 Ma_B_3 Ma_G_1 Ma_G_3 Ma_P_1 Ma_P_3 Ma_Pu_1 Ma_Pu_3 Ma_Y_1 Ma_Y_3 Mil_B_3 Mil_G_1 Mil_P_1 Mil_Pu_3 Mil_Y_3 Pu_B_3 Pu_G_1 Pu_P_1 Pu_Pu_3 Pu_Y_3',
  coinExchange:
    'CSW_B_1 CSW_B_3 CSW_G_1 CSW_G_3 CSW_P_1 CSW_P_3 CSW_Pu_1 CSW_Pu_3 CSW_Y_1 CSW_Y_3 CW_B_1 CW_B_3 CW_G_1 CW_G_3 CW_P_1 CW_P_3 CW_Pu_1 CW_Pu_3 CW_Y_1 CW_Y_3',
};

export const getCapsuleListByMachineType = (type: MachineType): string[] =>
  LISTS[type].split(' ').map((name) => `${EVENT_CDN_URL}/summerGatcha/ball/${name}.png`);
