/** Safari on an iPhone moves the whole page up for its keyboard, and may leave it there. */
export function scrollBackAfterKeyboard() {
  window.visualViewport?.addEventListener('resize', () => {
    if (!document.activeElement?.matches('input, textarea')) window.scrollTo(0, 0);
  });
}
