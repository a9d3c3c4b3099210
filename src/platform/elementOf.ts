import type { RefObject } from 'react';

/** In a browser every view is an element of the page, as soon as it is drawn. */
export const elementOf = (view: RefObject<object | null>) => view.current as HTMLElement;
