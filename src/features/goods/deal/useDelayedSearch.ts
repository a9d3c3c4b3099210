import { useState } from 'react';
import { useDebounce } from '@/ui';

/** The text of a search field. `settledText` is the text at the last pause in typing; `matches` looks for it in names. */
export function useDelayedSearch(delay: number) {
  const [searchText, setSearchText] = useState('');
  const settledText = useDebounce({ value: searchText.trim().toLowerCase(), delay });
  const matches = (...names: (string | undefined)[]) =>
    names.some((name) => (name ?? '').toLowerCase().includes(settledText));
  return { searchText, setSearchText, settledText, matches };
}
