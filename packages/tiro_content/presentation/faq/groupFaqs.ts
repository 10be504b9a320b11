import type { TextDocument } from '../../domain/TextDocument.ts';

interface FaqHeader {
  readonly header: string;
}

/** Puts questions of one topic together, under its title. The topic of the best match comes first. */
export function groupFaqs(
  faqs: readonly TextDocument[],
  topics: readonly { readonly id: string; readonly title: string }[],
): readonly (FaqHeader | TextDocument)[] {
  const groups = new Map<string, TextDocument[]>();
  for (const faq of faqs) {
    const group = groups.get(faq.subCategoryId);
    if (group) group.push(faq);
    else groups.set(faq.subCategoryId, [faq]);
  }
  return [...groups].flatMap(([id, group]) => {
    const title = topics.find((topic) => topic.id === id)?.title;
    return title ? [{ header: title }, ...group] : group;
  });
}
