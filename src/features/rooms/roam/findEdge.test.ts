import { expect, it } from 'vitest';
import { findEdge } from './findEdge';

it.each([
  ['in sight', { x: 380, y: 300 }, undefined],
  ['to the right, as high as the friend stands', { x: 900, y: 300 }, { x: 352, y: 285 }],
  ['to the left and far above', { x: -50, y: -2000 }, { x: 8, y: 60 }],
  ['below, but above the thumb', { x: 200, y: 1500 }, { x: 185, y: 604 }],
])('shows a friend %s', (_, place, edge) => {
  expect(findEdge({ width: 390, height: 844 }, 30, place)).toEqual(edge);
});
