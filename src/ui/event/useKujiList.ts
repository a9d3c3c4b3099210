import { throwIfRefused } from '@/api/throwIfRefused';
import { KujiAPI } from '@/api/kuji';
import { recountItems } from '@/session';
import { usePageData } from '../page/usePageData';

/** The prize draws of a party. The first request for them gives the player some tickets, so the items are counted anew. */
export function useKujiList(event: 'newSemester' | 'fourthAnniversary') {
  const load = async () => {
    const { kujiList } = await throwIfRefused(KujiAPI.getKujiList({ event }));
    void recountItems();
    return kujiList;
  };
  // The list is kept under the last name: the next visit shows it at once, while the new one loads.
  return usePageData(load, [event], `boards ${event}`);
}
