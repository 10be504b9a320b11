/**
 * A button that greys while it has the focus would lose it, and the keyboard its place. It stays in reach until the
 * focus leaves. A tap goes to what it stands on meanwhile, as with other grey buttons (`index.html`).
 */
export function keepFocus(button: HTMLButtonElement): void {
  button.disabled = false;
  button.dataset.greyed = '';
  const onBlur = () => {
    // The whole window has lost the focus, and gives it back here.
    if (document.activeElement === button) return;
    button.removeEventListener('blur', onBlur);
    delete button.dataset.greyed;
    button.disabled = button.getAttribute('aria-disabled') === 'true';
  };
  button.addEventListener('blur', onBlur);
}
