import { i18n } from '@/i18n';
import { AlertHost } from '@/platform/alert';
import { AdPlayer } from './AdPlayer';
import { PurchaseSheet } from './PurchaseSheet';

/** What the stand-ins of outside services draw over the app. Mounted once, as the last thing in the phone frame. */
export const StandIns = () => (
  <>
    <AdPlayer />
    <PurchaseSheet />
    <AlertHost okText={i18n.t('AlertOk')} />
  </>
);
