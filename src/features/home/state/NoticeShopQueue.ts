import type { NoticeShopEntry } from '@/api/shop/records';
import type { KeyValueStore } from '@/platform/storage';
import { shopNewsKey } from '@/features/shop';

const cardKey = (id: number) => `notice_shop_open_${id}`;

/** The shop's announcements as this device has seen them: a new one marks its tabs, a closed one stays away. */
export class NoticeShopQueue {
  /** Also those whose marks are still being written: two passes at once must not list a card twice. */
  private readonly taken = new Set<number>();

  constructor(
    private readonly storage: KeyValueStore,
    private readonly list: (notices: readonly NoticeShopEntry[]) => void,
  ) {}

  /** Lists all that are to be shown at once: each time, the whole tab is drawn anew. */
  async check(notices: readonly NoticeShopEntry[]) {
    const wanted: NoticeShopEntry[] = [];
    try {
      for (const notice of notices) if (await this.checkNoticeShop(notice)) wanted.push(notice);
    } finally {
      if (wanted.length) this.list(wanted);
    }
  }

  /** For good, on this device. */
  async close(id: number) {
    await this.storage.setItem(cardKey(id), 'closed');
  }

  private async checkNoticeShop(notice: NoticeShopEntry) {
    const mark = await this.storage.getItem(cardKey(notice.id));
    if (this.taken.has(notice.id) || (mark && mark !== 'shown')) return false;
    this.taken.add(notice.id);
    if (!mark) await this.addNoticeShop(notice);
    return true;
  }

  private async addNoticeShop({ id, updatedItemList }: NoticeShopEntry) {
    const tabs = updatedItemList.replace(/\s/g, '').split(',').filter(Boolean);
    await Promise.all([
      ...tabs.map((tab) => this.storage.setItem(shopNewsKey(tab), 'true')),
      this.storage.setItem(cardKey(id), 'shown'),
    ]);
  }
}
