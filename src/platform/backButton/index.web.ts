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

const isTextField = (target: EventTarget | null) =>
  target instanceof HTMLInputElement || target instanceof HTMLTextAreaElement;

function handleKey(event: KeyboardEvent) {
  if (event.key === 'Escape' && !event.defaultPrevented && !event.isComposing) press();
}

function listenToBrowser() {
  // The toolkit's text fields keep their keys to themselves: those are heard on their way in.
  addEventListener('keydown', (event) => isTextField(event.target) && handleKey(event), { capture: true });
  addEventListener('keydown', (event) => !isTextField(event.target) && handleKey(event));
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
