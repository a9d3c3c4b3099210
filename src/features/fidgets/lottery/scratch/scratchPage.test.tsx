import { expect, test } from 'vitest';
import { scratchPage } from './scratchPage';

test('runs no scripts that are hidden in picture addresses or labels', () => {
  const html = scratchPage({
    width: 390,
    ticketImage: 'https://pictures.example/ticket.png?w=720&v=1',
    coverImage: 'javascript:alert(1)',
    halves: [
      `https://pictures.example/"><script>steal()</script>`,
      'data:text/html,<script>steal()</script>',
    ],
    labels: ['Left', `"><img src=x onerror=steal()>`],
  });
  const page = new DOMParser().parseFromString(html, 'text/html');
  expect(page.querySelectorAll('script')).toHaveLength(1);
  expect([...page.querySelectorAll('img')].map((image) => image.getAttribute('src'))).toEqual([
    'https://pictures.example/ticket.png?w=720&v=1',
    'https://pictures.example/"><script>steal()</script>',
    '',
  ]);
  const covers = [...page.querySelectorAll('canvas.cover')];
  expect(covers.map((cover) => cover.getAttribute('data-picture'))).toEqual(['', '']);
  expect(covers[1]?.getAttribute('aria-label')).toBe('"><img src=x onerror=steal()>');
});
