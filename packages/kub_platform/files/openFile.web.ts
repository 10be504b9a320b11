/**
 * Opens the path in a new tab that can't reach this page.
 */
export async function openFile(path: string): Promise<void> {
  window.open(path, '_blank', 'noopener');
}
