import { render, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import type { CollectionInfo } from '@/api/collections/records';
import { auth } from '@/session';
import { CollectionList } from './CollectionList';

const named = (id: number, name: string) => ({ id, name }) as CollectionInfo;

test('opens at a collection that was added after the list was first shown', () => {
  auth.setState({ collections: [named(1, 'Farm')] });
  const { rerender } = render(<CollectionList tabParams={undefined} />);
  auth.setState({ collections: [named(1, 'Farm'), named(2, 'Sea')] });
  rerender(<CollectionList tabParams={{ collectionId: 2 }} />);
  expect(screen.getByRole('tab', { name: 'Sea' }).getAttribute('aria-selected')).toBe('true');
});
