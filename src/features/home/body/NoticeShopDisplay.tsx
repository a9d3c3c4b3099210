import type { NoticeShopEntry } from '@/api/shop/records';
import { i18n } from '@/i18n';
import { HomeSectionContainer } from './HomeSectionContainer';
import { NoticeShopItem } from './NoticeShopItem';

interface NoticeShopDisplayProps {
  notices: readonly NoticeShopEntry[];
  onClose: (id: number) => void;
  openShop: (tab: number) => void;
}

/** What is new in the shop. */
export const NoticeShopDisplay = ({ notices, onClose, openShop }: NoticeShopDisplayProps) =>
  notices.length > 0 && (
    <HomeSectionContainer title={`${i18n.t('Update')} 🔥`}>
      {notices.map((notice) => (
        <NoticeShopItem
          key={notice.id}
          notice={notice}
          onClose={() => onClose(notice.id)}
          openShop={openShop}
        />
      ))}
    </HomeSectionContainer>
  );
