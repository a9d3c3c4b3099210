import { letters } from './letters.ts';
import { gradient } from './gradient.ts';

/** The POP coin in a square of 200. */
export const popCoin = `<circle cx="100" cy="108" r="88" fill="#C86A00"/><circle cx="100" cy="96" r="88" fill="${gradient('across', '#FFF3B0', '#FFC93C', '#F08A00')}"/><circle cx="100" cy="96" r="66" fill="${gradient('down', '#FFD95C', '#FFB21F')}" stroke="#fff" stroke-opacity=".7" stroke-width="8"/>${letters('P', 102, 132, { size: 104, align: 'middle', outline: '#D86F00', outlineWidth: 14 })}<ellipse cx="60" cy="46" rx="24" ry="11" fill="#fff" opacity=".85" transform="rotate(-38 60 46)"/>`;

/** The cube in a square of 200. */
export const cube = `<g transform="translate(100,100)" stroke-linejoin="round" stroke-width="14"><path d="M0 -86L78 -43L0 0L-78 -43Z" fill="${gradient('across', '#D8F8FF', '#74D4FF')}" stroke="#A9E6FF"/><path d="M-78 -43L0 0V88L-78 44Z" fill="${gradient('down', '#4DB8FF', '#2F7BF5')}" stroke="#3E93F8"/><path d="M78 -43L0 0V88L78 44Z" fill="${gradient('down', '#8F7BFF', '#5A3FE0')}" stroke="#6C55EA"/><path d="M-34 -50L0 -68L24 -56" stroke="#fff" stroke-width="9" fill="none" stroke-linecap="round" opacity=".9"/></g>`;
