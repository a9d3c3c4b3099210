import { glide } from '@/platform/motion/glide';

interface Kept {
  picture: HTMLImageElement;
  /** Of all elements with this background: browsers look up a rule once, and an element's own style for each. */
  className: string;
}

/** Of all maps that were seen, one for each address: a map that opens again stands there at once. */
const pictures = new Map<string, Kept>();
let rules: HTMLStyleElement | undefined;

function load(address: string): Kept {
  const picture = new Image();
  const ask = () => (picture.src = address);
  // Browsers ask once: without a line, it would be missing until the next start.
  picture.addEventListener('error', () => window.addEventListener('online', ask, { once: true }));
  ask();
  const kept = { picture, className: `picture-${pictures.size + 1}` };
  pictures.set(address, kept);
  rules ??= document.head.appendChild(document.createElement('style'));
  rules.sheet?.insertRule(`.${kept.className} { background-image: url("${picture.src}") }`);
  return kept;
}

/** Fetches it, unless it is there. */
export const keepPicture = (address: string): Kept => pictures.get(address) ?? load(address);

/** A `ref` that gives an element its background, which fades in when all of it has come. */
export const paintedWith = (address: string) => (element: HTMLElement | null) => {
  if (!element) return undefined;
  const { picture, className } = keepPicture(address);
  const paint = () => element.classList.add(className);
  const arrive = () => {
    paint();
    glide(element, [{ opacity: 0 }, {}], { duration: 160 });
  };
  if (picture.complete && picture.naturalWidth > 0) paint();
  else picture.addEventListener('load', arrive, { once: true });
  return () => {
    picture.removeEventListener('load', arrive);
    element.classList.remove(className);
  };
};
