/** To be called when a drag ends: browsers then also send a click to what lies below the mouse. */
export function ignoreNextClick() {
  const refuse = (event: MouseEvent) => {
    event.preventDefault();
    event.stopPropagation();
  };
  window.addEventListener('click', refuse, { capture: true });
  setTimeout(() => window.removeEventListener('click', refuse, { capture: true }));
}
