/** The keyboard of a phone's browser leaves with the focus of the field. */
export function dismissKeyboard(): void {
  const { activeElement } = document;
  if (activeElement instanceof HTMLElement && activeElement.matches('input, textarea')) activeElement.blur();
}
