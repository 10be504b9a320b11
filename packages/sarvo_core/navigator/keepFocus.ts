/**
 * A button that greys while it has the focus would lose it, and the keyboard its place. It stays in reach until the
 * focus leaves. A tap goes to what it stands on meanwhile, as with other grey buttons (`index.html`).
 */
export function keepFocus(button: HTMLButtonElement): void {
  const leave = () => {
    // The whole window has lost the focus, and gives it back here.
    if (document.activeElement === button) return;
    button.removeEventListener('blur', leave);
    delete button.dataset.greyed;
    button.disabled = button.getAttribute('aria-disabled') === 'true';
  };
  button.disabled = false;
  button.dataset.greyed = '';
  if (document.activeElement !== button) button.focus({ preventScroll: true });
  button.addEventListener('blur', leave);
  // It may be out of reach by now.
  leave();
}
