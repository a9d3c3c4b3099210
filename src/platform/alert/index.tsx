import type { CloseAlertForLink, ShowAlert } from './contract';
import { enqueueAlert } from './queue';

export type { ShowAlert } from './contract';

export const alert: ShowAlert = enqueueAlert;

export const closeAlertForLink: CloseAlertForLink = () => {};

export { SystemAlerts as AlertHost } from './SystemAlerts';
