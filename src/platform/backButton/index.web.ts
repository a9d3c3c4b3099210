import type { BackButton } from './contract';

export type { BackButton } from './contract';

const handlers: { handler: () => boolean }[] = [];

/** Newest first, as on a phone. */
function press() {
  return [...handlers].reverse().some(({ handler }) => handler());
}

/** The browser's back button leaves an entry; a spare one below the app takes the press in place of the page. */
function holdPage() {
  history.pushState({ ...history.state, zumpleBack: true }, '');
}

function listenToBrowser() {
  addEventListener('keydown', (event) => {
    if (event.key === 'Escape' && !event.defaultPrevented && !event.isComposing) press();
  });
  if (!history.state?.zumpleBack) holdPage();
  addEventListener('popstate', () => {
    if (history.state?.zumpleBack) return;
    if (press()) holdPage();
    else history.back();
  });
}

let isListening = false;

export const backButton: BackButton = {
  addListener(handler) {
    if (!isListening) {
      isListening = true;
      listenToBrowser();
    }
    const entry = { handler };
    handlers.push(entry);
    return () => {
      const index = handlers.indexOf(entry);
      if (index >= 0) handlers.splice(index, 1);
    };
  },
};
