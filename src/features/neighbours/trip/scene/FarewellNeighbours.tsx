import { i18n } from '@/i18n';
import { SCREEN_HEIGHT, SCREEN_WIDTH } from '@/ui';
import { dodoLines, starLines } from '../voices/neighbourLines';
import { SCENE_WIDTH, tripPicture, tripSound } from './layout';
import { Neighbour } from './Neighbour';

/** From the scene's edge to just inside the screen's edge: the scene is wider than the screen. */
const EDGE = (SCENE_WIDTH - SCREEN_WIDTH) / 2 + 12;

/** Dodo and the star see the travellers off. */
export const FarewellNeighbours = () => (
  <>
    <Neighbour
      name={i18n.t('LabelStar')}
      picture={tripPicture('bubbleC2.png')}
      sound={tripSound('characterTouch2.mp3')}
      lines={starLines}
      side="left"
      style={{ left: EDGE, bottom: SCREEN_HEIGHT * 0.235 }}
    />
    <Neighbour
      name={i18n.t('LabelDodo')}
      picture={tripPicture('bubbleC1.png')}
      sound={tripSound('characterTouch.mp3')}
      lines={dodoLines}
      side="right"
      style={{ right: EDGE, bottom: SCREEN_HEIGHT * 0.21 }}
    />
  </>
);
