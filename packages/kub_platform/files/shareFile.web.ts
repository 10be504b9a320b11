import type { SharedFile } from './SharedFile.ts';

/** Browsers that can't share save the file instead. */
export async function shareFile({ path, name, mimeType }: SharedFile): Promise<void> {
  const content = await (await fetch(path)).blob();
  const files = [new File([content], name, { type: mimeType })];
  if (!navigator.canShare?.({ files })) return save(path, name);
  try {
    await navigator.share({ files, title: name });
  } catch (error) {
    const wasClosed = error instanceof DOMException && error.name === 'AbortError';
    if (!wasClosed) save(path, name);
  }
}

function save(path: string, name: string): void {
  const link = Object.assign(document.createElement('a'), { href: path, download: name });
  link.click();
}
