import { useMemo } from 'react';
import { View } from 'react-native';
import { MarkdownBlocks } from './MarkdownBlocks.tsx';
import { MarkdownContext, type OnTapLink } from './MarkdownContext.ts';
import { parseMarkdown } from './parseMarkdown.ts';

interface MarkdownProps {
  readonly data: string;
  /** Whether the customer can mark and copy the text. */
  readonly selectable: boolean;
  readonly onTapLink: OnTapLink;
}

/** What `Markdown` draws once its parser is here. */
export function MarkdownView({ data, selectable, onTapLink }: MarkdownProps) {
  const blocks = useMemo(() => parseMarkdown(data), [data]);
  const context = useMemo(() => ({ selectable, onTapLink }), [selectable, onTapLink]);
  return (
    <MarkdownContext.Provider value={context}>
      <View>
        <MarkdownBlocks blocks={blocks} />
      </View>
    </MarkdownContext.Provider>
  );
}
