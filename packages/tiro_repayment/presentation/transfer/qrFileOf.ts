const mimeTypes: Readonly<Record<string, string>> = {
  png: 'image/png',
  jpg: 'image/jpeg',
  jpeg: 'image/jpeg',
};

/** The name and kind that the picture at an address is saved with. */
export function qrFileOf(url: string, time = Date.now()): { name: string; mimeType: string } {
  const [, ending = ''] = /\.(\w+)$/.exec(new URL(url).pathname) ?? [];
  const extension = Object.hasOwn(mimeTypes, ending) ? ending : 'png';
  return { name: `qz_${time}.${extension}`, mimeType: mimeTypes[extension] ?? '' };
}
