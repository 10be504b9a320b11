/** The space key chooses a tab, and scrolls nothing. Enter does by itself, but only buttons hear both. */
export function pressTab(event: KeyboardEvent): void {
  const tab = document.activeElement;
  if (event.key !== ' ' || !(tab instanceof HTMLElement) || tab.getAttribute('role') !== 'tab') return;
  event.preventDefault();
  if (!event.repeat) tab.click();
}
