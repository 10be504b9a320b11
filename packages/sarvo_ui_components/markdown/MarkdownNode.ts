/** A run of text inside a block. */
export type Inline =
  | { readonly kind: 'text' | 'code'; readonly text: string }
  | { readonly kind: 'emphasis' | 'strong' | 'strike'; readonly children: readonly Inline[] }
  | {
      readonly kind: 'link';
      readonly target: string;
      readonly title: string;
      /**
       * Runs again, so a link can hold marked words or a picture.
       */
      readonly children: readonly Inline[];
    }
  | { readonly kind: 'image'; readonly source: string; readonly label: string }
  | { readonly kind: 'break' };

/**
 * Quotes and list items hold blocks again, so whoever walks this type has to recurse.
 */
export type Block =
  | { readonly kind: 'heading'; readonly level: number; readonly children: readonly Inline[] }
  | { readonly kind: 'paragraph'; readonly children: readonly Inline[] }
  | { readonly kind: 'quote'; readonly blocks: readonly Block[] }
  | { readonly kind: 'code'; readonly text: string }
  | { readonly kind: 'rule' }
  /** Numbered from `start`, or bulleted without one. */
  | {
      readonly kind: 'list';
      /**
       * Compare with `undefined`, not for truth: a list that starts at 0 is numbered too.
       */
      readonly start: number | undefined;
      /**
       * An item is a row of blocks, as it may hold several paragraphs or another list.
       */
      readonly items: readonly (readonly Block[])[];
    }
  /** The first row is the head. */
  | { readonly kind: 'table'; readonly rows: readonly (readonly (readonly Inline[])[])[] };
