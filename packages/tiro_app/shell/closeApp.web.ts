/** A page can't close itself: it begins anew. */
export function closeApp(): void {
  window.location.reload();
}
