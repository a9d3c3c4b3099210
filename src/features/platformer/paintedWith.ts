import { keepPicture } from '@/platform/keepPicture';
import { glide } from '@/platform/motion/glide';

/** One for each background: browsers look up a rule once, and an element's own style for each. */
const classNames = new Map<string, string>();
let rules: HTMLStyleElement | undefined;

function addRule(address: string) {
  const className = `picture-${classNames.size + 1}`;
  classNames.set(address, className);
  rules ??= document.head.appendChild(document.createElement('style'));
  rules.sheet?.insertRule(`.${className} { background-image: url("${address}") }`);
  return className;
}

/** A `ref` that gives an element its background, which fades in when all of it has come. */
export const paintedWith = (address: string) => (element: HTMLElement | null) => {
  if (!element) return undefined;
  let isWanted = true;
  const first = keepPicture(address);
  const className = classNames.get(first.image.src) ?? addRule(first.image.src);
  const arrive = async (ready: Promise<boolean>) => {
    const hasCome = await ready;
    if (!isWanted) return;
    // Browsers ask once: without a line, it would be missing until the next start.
    if (!hasCome) return window.addEventListener('online', askAgain, { once: true });
    element.classList.add(className);
    glide(element, [{ opacity: 0 }, {}], { duration: 160 });
  };
  const askAgain = () => isWanted && void arrive(keepPicture(address).ready);
  if (first.image.complete && first.image.naturalWidth > 0) element.classList.add(className);
  else void arrive(first.ready);
  return () => {
    isWanted = false;
    element.classList.remove(className);
  };
};
