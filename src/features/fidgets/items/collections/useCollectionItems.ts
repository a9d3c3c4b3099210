import { useCallback, useEffect, useState } from 'react';
import { CollectionAPI, type CollectionItemInfo } from '@/api/collections';

interface Loaded {
  collectionId: number;
  /** Nothing after a failure. */
  items?: CollectionItemInfo[];
}

/** The members of one collection. An answer for one that is no longer chosen is dropped. */
export function useCollectionItems(collectionId: number | undefined) {
  const [loaded, setLoaded] = useState<Loaded>();
  const [attempt, setAttempt] = useState(0);
  useEffect(() => {
    if (collectionId === undefined) return;
    let isWanted = true;
    CollectionAPI.getCollectionItems({ collectionId }).then(
      ({ collectionItems }) => isWanted && setLoaded({ collectionId, items: collectionItems }),
      () => isWanted && setLoaded({ collectionId }),
    );
    return () => {
      isWanted = false;
    };
  }, [collectionId, attempt]);

  const retry = useCallback(() => {
    setLoaded(undefined);
    setAttempt((latest) => latest + 1);
  }, []);
  const current = loaded?.collectionId === collectionId ? loaded : undefined;
  return { collectionItems: current?.items, hasFailed: !!current && !current.items, retry };
}
