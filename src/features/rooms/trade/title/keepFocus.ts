/** For a list beneath a text field: in browsers, a press there would first leave the field and close the list. */
export const keepFocus = {
  onMouseDown: (event: { preventDefault(): void }) => event.preventDefault(),
} as object;
