const steps: Readonly<Record<string, number>> = { ArrowRight: 1, ArrowDown: 1, ArrowLeft: -1, ArrowUp: -1 };

/** Arrows lead from one radio or tab to the next. They choose none, since a choice acts at once. */
export function moveAmongPeers(event: KeyboardEvent): void {
  const step = steps[event.key];
  const from = document.activeElement;
  const role = from?.getAttribute('role');
  // With these, arrows are the browser's: Back, for one.
  if (event.altKey || event.ctrlKey || event.metaKey) return;
  if (step === undefined || !from || (role !== 'radio' && role !== 'tab')) return;
  const group = from.closest(role === 'tab' ? '[role="tablist"]' : '[role="radiogroup"]');
  const peers = [...(group?.querySelectorAll(`[role="${role}"]:not([aria-disabled="true"])`) ?? [])];
  const next = peers.at((peers.indexOf(from) + step) % peers.length);
  if (!(next instanceof HTMLElement)) return;
  event.preventDefault();
  next.focus();
}
