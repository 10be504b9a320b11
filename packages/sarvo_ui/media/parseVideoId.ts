const hosts = ['youtube.com', 'm.youtube.com', 'music.youtube.com', 'youtube-nocookie.com'];

/** The id of the video that a link leads to, if it leads to one. */
export function parseVideoId(link: string): string | undefined {
  const text = link.trim();
  if (!URL.canParse(text)) return undefined;
  const { protocol, hostname, pathname, searchParams } = new URL(text);
  if (!/^https?:$/.test(protocol)) return undefined;
  const host = hostname.replace(/^www\./, '');
  const [, first = '', second = ''] = pathname.split('/');
  const found = () => {
    if (host === 'youtu.be') return first;
    if (!hosts.includes(host)) return '';
    return first === 'watch' ? searchParams.get('v') : /^(embed|shorts|live|v)$/.test(first) && second;
  };
  const id = found() || '';
  return /^[\w-]{11}$/.test(id) ? id : undefined;
}
