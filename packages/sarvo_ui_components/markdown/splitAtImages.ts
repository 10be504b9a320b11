import type { Inline } from './MarkdownNode.ts';

type LinkRun = Inline & { readonly kind: 'link' };
export type PictureRun = Inline & { readonly kind: 'image' } & {
  /** Where a tap on it leads. */
  readonly link?: LinkRun | undefined;
};

/** Pictures stand on lines of their own, also out of links and marked words, which go on before and after them. */
export function splitAtImages(
  runs: readonly Inline[],
  link?: LinkRun,
): readonly (PictureRun | readonly Inline[])[] {
  const parts: (PictureRun | Inline[])[] = [];
  const add = (run: Inline) => {
    const last = parts.at(-1);
    if (Array.isArray(last)) last.push(run);
    else parts.push([run]);
  };
  for (const run of runs) {
    if (run.kind === 'image') parts.push({ ...run, link });
    else if (!('children' in run)) add(run);
    else {
      for (const part of splitAtImages(run.children, run.kind === 'link' ? run : link)) {
        if ('source' in part) parts.push(part);
        else add({ ...run, children: part });
      }
    }
  }
  return parts;
}
