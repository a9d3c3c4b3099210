/** A mouse that lets a dragged thing go would also press what lies beneath. */
export function ignoreNextClick() {
  const refuse = (event: MouseEvent) => {
    event.preventDefault();
    event.stopPropagation();
  };
  window.addEventListener('click', refuse, { capture: true });
  setTimeout(() => window.removeEventListener('click', refuse, { capture: true }));
}
