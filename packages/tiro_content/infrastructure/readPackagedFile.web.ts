/** A file that lies beside the page. */
export async function readPackagedFile(path: string): Promise<Uint8Array> {
  const reply = await fetch(new URL(path, document.baseURI));
  // Where there is no such file, a web server may answer with the app's own page.
  const isPage = reply.headers.get('content-type')?.includes('text/html');
  if (!reply.ok || isPage) throw new Error('No such file came with the app');
  return new Uint8Array(await reply.arrayBuffer());
}
