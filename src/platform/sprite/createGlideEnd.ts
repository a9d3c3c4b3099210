/** Makes the promise that `glide` returns: true when the sprite has arrived, false when the glide is cut short. */
export function createGlideEnd() {
  let timer: ReturnType<typeof setTimeout> | undefined;
  let tell: ((hasArrived: boolean) => void) | undefined;

  const end = (hasArrived: boolean) => {
    clearTimeout(timer);
    tell?.(hasArrived);
    tell = undefined;
  };
  return {
    cut() {
      if (tell) end(false);
    },
    after(milliseconds: number): Promise<boolean> {
      end(false);
      return new Promise((resolve) => {
        tell = resolve;
        timer = setTimeout(() => end(true), milliseconds);
      });
    },
  };
}
