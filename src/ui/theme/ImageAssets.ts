import { IMAGE_CDN_URL } from '@/platform/settings';
import coin from '@/assets/images/coin.png';
import coin_single from '@/assets/images/coin_single.png';
import cube from '@/assets/images/cube.png';
import loadingRiriro from '@/assets/images/loading_ririro.gif';
import logo from '@/assets/images/logo.png';
import logo_en from '@/assets/images/logo_en.png';
import startScreenBackground from '@/assets/images/start_screen_background.png';
import startScreenBackgroundGlobal from '@/assets/images/start_screen_background_global.png';

/** Pictures that many screens share: the packaged ones first, then those of the picture host. */
export const ImageAssets = {
  coin,
  coin_single,
  cube,
  startScreenBackground,
  startScreenBackgroundGlobal,
  logo,
  logo_en,
  /** The mascot, a running chick. */
  loadingRiriro,
  crown: `${IMAGE_CDN_URL}/trade_log/crown.png`,
  give: `${IMAGE_CDN_URL}/trade_log/give_colored_2.png`,
  receive: `${IMAGE_CDN_URL}/trade_log/receive_colored.png`,
  RandomBoxURL: `${IMAGE_CDN_URL}/randombox/random_trade_box.gif`,
  handPointer: `${IMAGE_CDN_URL}/ui/hand_touch.png`,
  saleIcon: `${IMAGE_CDN_URL}/game_assets/sale_icon_2.png`,
};
