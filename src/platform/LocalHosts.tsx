import { AdPlayer } from './ads/AdPlayer';
import { AlertHost } from './alert';
import { PurchaseSheet } from './billing/PurchaseSheet';

/** What the stand-ins of outside services draw over the app. Mounted once, as the last thing in the phone frame. */
export const LocalHosts = () => (
  <>
    <AdPlayer />
    <PurchaseSheet />
    <AlertHost />
  </>
);
