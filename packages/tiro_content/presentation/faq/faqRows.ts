/*
 * Turns documents into menu rows in the order given, so a row's index is the document's place in
 * the list; an empty list gives no rows.
 */
import type { ListMenuItem } from 'sarvo_ui_components';
import type { TextDocument } from '../../domain/TextDocument.ts';

/** Questions as the rows of a menu. */
export const faqRows = (
  documents: readonly TextDocument[],
  onTap: (document: TextDocument, index: number) => void,
  keyPrefix = '__faq',
): readonly ListMenuItem[] =>
  documents.map((document, index) => ({
    title: document.title,
    onTap: () => onTap(document, index),
    testID: `${keyPrefix}${document.id}__`,
  }));
