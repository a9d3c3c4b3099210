/** Enough for a few games; what is kept is their files, not their pixels. */
const MOST_KEPT = 200;

interface KeptPicture {
  image: HTMLImageElement;
  /** Whether it has come. One that has not is asked for again the next time. */
  ready: Promise<boolean>;
}

/** The lately wanted ones last. While an element holds a picture the browser has it at hand, and nobody need ask again. */
const kept = new Map<string, KeptPicture>();

function fetchPicture(address: string): KeptPicture {
  const image = new Image();
  image.src = address;
  // A browser may also refuse to unpack ahead what has come well, when there is much of it.
  const check = () => {
    const hasCome = image.naturalWidth > 0;
    if (!hasCome) kept.delete(address);
    return hasCome;
  };
  return { image, ready: image.decode().then(() => true, check) };
}

/** In browsers only. Fetches it, unless it is there. */
export function keepPicture(address: string) {
  const picture = kept.get(address) ?? fetchPicture(address);
  kept.delete(address);
  kept.set(address, picture);
  const [oldest] = kept.keys();
  if (oldest && kept.size > MOST_KEPT) kept.delete(oldest);
  return picture;
}

export const forgetPictures = () => kept.clear();
