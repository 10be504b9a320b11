/*
 * Draws parsed blocks as a column of native views. `MarkdownBlocks` first works out a screen
 * reader's rank for the blocks, then hands block and rank to `MarkdownBlock`, which picks a view
 * by kind. Quotes and list items call `MarkdownBlocks` again for what is inside them, so nesting
 * in the data becomes nesting of views, and the ranks start afresh there. Words end up in
 * `MarkdownText`, which takes its tap and selection settings from the context and not from here.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { radius, spacing, useColorTheme } from 'sarvo_ui';
import type { Block } from './MarkdownNode.ts';
import { MarkdownText } from './MarkdownText.tsx';

const headingStyles = { 1: 'header4', 2: 'subtitle1', 3: 'subtitle2' } as const;

export function MarkdownBlocks({ blocks }: { readonly blocks: readonly Block[] }) {
  const ranks = ranksOf(blocks);
  return blocks.map((block, index) => (
    <View key={String(index)} style={[index > 0 && styles.next, isLarge(block) && styles.heading]}>
      <MarkdownBlock block={block} rank={ranks[index] ?? 2} />
    </View>
  ));
}

/** Authors choose a heading by its size. For screen readers none is left out below the page's title. */
function ranksOf(blocks: readonly Block[]): readonly number[] {
  // 1 stands for the page's title, so the first heading gets rank 2 whatever its level.
  let last = 1;
  return blocks.map((block) => {
    // A heading may go one rank deeper than the one before it, or back up as far as 2: levels 1,
    // 4, 4, 2 get ranks 2, 3, 4, 2.
    if (block.kind === 'heading') last = Math.max(2, Math.min(block.level, last + 1));
    // Other blocks repeat the last rank, which keeps the result in step with the indexes of
    // `blocks`.
    return last;
  });
}

function isLarge(block: Block): boolean {
  return block.kind === 'heading' && block.level <= 3;
}

function MarkdownBlock({ block, rank }: { readonly block: Block; readonly rank: number }): ReactNode {
  const { grey6, backgroundGreyLight } = useColorTheme();
  switch (block.kind) {
    case 'heading': {
      // The cast is for the compiler alone. Levels 4 and deeper have no entry at run time and fall
      // back to `body3`.
      const styleName = headingStyles[block.level as 1] ?? 'body3';
      return <MarkdownText runs={block.children} styleName={styleName} level={rank} />;
    }
    case 'paragraph':
      return <MarkdownText runs={block.children} />;
    case 'quote':
      return (
        <View style={[styles.quote, { borderColor: grey6 }]}>
          <MarkdownBlocks blocks={block.blocks} />
        </View>
      );
    case 'code':
      return (
        <View style={[styles.code, { backgroundColor: backgroundGreyLight }]}>
          <MarkdownText runs={[{ kind: 'code', text: block.text }]} />
        </View>
      );
    case 'rule':
      return <View style={{ height: 1, backgroundColor: grey6 }} />;
    // Numbers are counted from `start` and not taken from the text: a list that starts at 3 shows
    // `3.`, `4.`, `5.`.
    case 'list':
      return (
        <View role="list">
          {block.items.map((item, index) => (
            <View key={String(index)} role="listitem" style={styles.item}>
              <View style={styles.marker}>
                <MarkdownText
                  runs={[{ kind: 'text', text: block.start === undefined ? '•' : `${block.start + index}.` }]}
                />
              </View>
              <View style={styles.itemText}>
                <MarkdownBlocks blocks={item} />
              </View>
            </View>
          ))}
        </View>
      );
    case 'table':
      return (
        <View role="table" style={[styles.table, { borderColor: grey6 }]}>
          {block.rows.map((row, line) => (
            <View key={String(line)} role="row" style={styles.row}>
              {row.map((cell, column) => (
                <View
                  key={String(column)}
                  role={line === 0 ? 'columnheader' : 'cell'}
                  style={[styles.cell, { borderColor: grey6 }]}
                >
                  <MarkdownText runs={cell} styleName={line === 0 ? 'body3' : 'body2'} />
                </View>
              ))}
            </View>
          ))}
        </View>
      );
  }
}

/**
 * The table draws its top and left edge, the cells their right and bottom one, so that lines
 * between neighbours are not doubled.
 */
const styles = StyleSheet.create({
  next: { marginTop: spacing.s },
  heading: { paddingTop: spacing.m },
  quote: { paddingLeft: spacing.m, borderLeftWidth: 4 },
  code: { padding: spacing.s, borderRadius: radius.s },
  item: { flexDirection: 'row', alignItems: 'baseline' },
  marker: { minWidth: spacing.l },
  itemText: { flex: 1 },
  table: { borderTopWidth: 1, borderLeftWidth: 1 },
  row: { flexDirection: 'row' },
  cell: { flex: 1, padding: spacing.s, borderRightWidth: 1, borderBottomWidth: 1 },
});
