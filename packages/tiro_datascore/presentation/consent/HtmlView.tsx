/*
 * Draws parsed HTML as native views. HtmlView splits its nodes into blocks and runs of inline
 * text; Block handles lists and hands other children back to HtmlView, so the two call each other
 * down the tree. Runs nests Text within Text for what flows in a line. Styles are passed down by
 * hand, because a View does not hand text styles on to its children.
 */
import { StyleSheet, Text, type TextStyle, View } from 'react-native';
import { type ColorThemeData, SarvoText, spacing, useColorTheme } from 'sarvo_ui';
import type { HtmlElement, HtmlNode } from '../../domain/html/HtmlNode.ts';

interface HtmlViewProps {
  readonly nodes: readonly HtmlNode[];
  /** Of the text around. */
  readonly style?: TextStyle;
  /**
   * Set for all that lies below a list, where an ordered list counts with letters instead of
   * numbers.
   */
  readonly isInList?: boolean;
}

/** Text that the back-end wrote as HTML. */
export function HtmlView({ nodes, style = {}, isInList = false }: HtmlViewProps) {
  return (
    <View style={styles.blocks}>
      {inBlocks(nodes).map((block, index) =>
        'tag' in block ? (
          <Block key={String(index)} element={block} style={style} isInList={isInList} />
        ) : (
          <SarvoText.body2 key={String(index)} style={style}>
            <Runs nodes={block} />
          </SarvoText.body2>
        ),
      )}
    </View>
  );
}

/** Also what holds one, as editors put whole paragraphs into bold type. */
const isBlock = (node: HtmlNode): node is HtmlElement =>
  typeof node !== 'string' && (/^(p|div|h\d|ul|ol|li)$/.test(node.tag) || node.children.some(isBlock));

const isItem = (node: HtmlNode): node is HtmlElement => typeof node !== 'string' && node.tag === 'li';

/** Runs of text that stand next to each other flow together. */
function inBlocks(nodes: readonly HtmlNode[]): readonly (HtmlElement | readonly HtmlNode[])[] {
  // An element in here is a block, an array is a run of inline nodes; callers tell them apart by
  // whether there is a tag.
  const blocks: (HtmlElement | HtmlNode[])[] = [];
  for (const node of nodes) {
    // White space alone starts no run, so line breaks between two paragraphs leave no empty block.
    // Within a run it is kept, as it parts words.
    const last = blocks.at(-1);
    // A block also ends the run before it: a text, a b, a p and a text give one run of two, the p,
    // and a new run.
    if (isBlock(node)) blocks.push(node);
    else if (Array.isArray(last)) last.push(node);
    else if (typeof node !== 'string' || node.trim() !== '') blocks.push([node]);
  }
  return blocks;
}

interface BlockProps {
  readonly element: HtmlElement;
  readonly style: TextStyle;
  readonly isInList: boolean;
}

function Block({ element, style, isInList }: BlockProps) {
  const { tag, classes, start, children } = element;
  // Its own style goes over the inherited one: a red paragraph within bold type is red and still
  // bold.
  const own = { ...style, ...styleOf(element, useColorTheme()) };
  // An inline element that holds a block comes this way too, and its style reaches the blocks
  // through own.
  if (tag !== 'ol' && tag !== 'ul') return <HtmlView nodes={children} style={own} isInList={isInList} />;
  // Only direct items count, so texts and lists between them do not shift the numbers.
  const items = children.filter(isItem);
  const markerOf = (item: HtmlElement) => {
    // An ol with this class gets bullets as well.
    if (tag === 'ul' || classes.includes('ul-style')) return '•';
    // With a start of 4 the first item is 4 and the second 5. Within a list, 1 becomes 96 + 1, the
    // code of the letter a.
    const number = start + items.indexOf(item);
    return isInList ? `${String.fromCodePoint(96 + number)})` : `${number}.`;
  };
  return (
    <View role="list" style={styles.blocks}>
      {inBlocks(children).map((block, index) =>
        'tag' in block && isItem(block) ? (
          <View key={String(index)} role="listitem" style={styles.item}>
            <SarvoText.body2 style={[styles.marker, own]}>{markerOf(block)}</SarvoText.body2>
            <View style={styles.text}>
              <Block element={block} style={own} isInList />
            </View>
          </View>
        ) : (
          // Editors also put text and further lists between the items.
          <HtmlView key={String(index)} nodes={[block].flat()} style={own} isInList />
        ),
      )}
    </View>
  );
}

/**
 * A nested Text takes over the style of the Text around it, so each level here adds only its own.
 */
function Runs({ nodes }: { readonly nodes: readonly HtmlNode[] }) {
  const colors = useColorTheme();
  return nodes.map((node, index) => {
    if (typeof node === 'string') return node;
    if (node.tag === 'br') return '\n';
    return (
      <Text allowFontScaling={false} key={String(index)} style={styleOf(node, colors)}>
        <Runs nodes={node.children} />
      </Text>
    );
  });
}

const bold: TextStyle = { fontWeight: '600' };
const tagStyles: Readonly<Record<string, TextStyle>> = {
  b: bold,
  strong: bold,
  h1: bold,
  h2: bold,
  h3: bold,
  h4: bold,
  h5: bold,
  h6: bold,
  i: { fontStyle: 'italic' },
  em: { fontStyle: 'italic' },
  u: { textDecorationLine: 'underline' },
};

/**
 * A tag without an entry adds nothing. Classes come last and so win over the tag.
 */
const styleOf = ({ tag, classes }: HtmlElement, { textError }: ColorThemeData): TextStyle => ({
  ...tagStyles[tag],
  ...(classes.includes('ol-bold') && bold),
  ...(classes.includes('red-text') && { color: textError }),
});

const styles = StyleSheet.create({
  blocks: { gap: spacing.s },
  item: { flexDirection: 'row' },
  marker: { minWidth: spacing.l, paddingRight: spacing.xs },
  text: { flex: 1 },
});
