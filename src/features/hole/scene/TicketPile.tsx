import type { UserItemCount } from '@/api/items/records';
import { i18n } from '@/i18n';
import { SCREEN_HEIGHT, SCREEN_WIDTH, ThemeColors } from '@/ui';
import { copyPlace, TargetItemContainer, type Point } from '@/ui/drag';
import { IMAGE_URLS } from './pictures';

interface TicketPileProps {
  entry: UserItemCount;
  onLift: () => void;
  onLetGo: (start: Point) => void;
}

/** Ten old tickets at once: all that the hole takes at the party. */
export function TicketPile({ entry, onLift, onLetGo }: TicketPileProps) {
  return (
    <TargetItemContainer
      item={{ ...entry.item, imagePath: IMAGE_URLS.TEN_TICKETS }}
      userItemCount={entry}
      onDragStart={onLift}
      onDragEnd={(point) => onLetGo(copyPlace(point))}
      customPosition={{ top: 0.7 * SCREEN_HEIGHT, left: SCREEN_WIDTH / 2 - 0.06 * SCREEN_HEIGHT }}
      customStyle={{ hideBackground: true }}
      itemName={i18n.t('TenOldTickets')}
      isStroke={false}
      textStyle={{ color: ThemeColors.white }}
      isCountVisible={false}
    />
  );
}
