import type { Endpoint } from '../records';

export interface MaintenanceNotice {
  title: string;
  link: string;
}

export interface MaintenanceInfo {
  isMaintenance: boolean;
  notice: { ko: MaintenanceNotice; en: MaintenanceNotice };
}

export const emptyMaintenance: MaintenanceInfo = {
  isMaintenance: false,
  notice: { ko: { title: '', link: '' }, en: { title: '', link: '' } },
};

export interface AppEndpoints {
  'GET /maintenance': Endpoint<void, MaintenanceInfo>;
}
