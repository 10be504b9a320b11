/*
 * Draws inline runs as nested native texts. `MarkdownText` first cuts its runs at the pictures,
 * which go to `MarkdownPicture` and stand beside the texts, not inside them. The other parts go
 * through `Runs` and `Run`, which call each other for links and marked words. Text links and
 * linked pictures both report a tap through `onTapLink` of the context, with the link's plain
 * words, target and title.
 */
import { type ReactNode, useContext } from 'react';
import { Text } from 'react-native';
import { type TextStyleName, useColorTheme, useTextStyleTheme } from 'sarvo_ui';
import { MarkdownContext } from './MarkdownContext.ts';
import { MarkdownImage } from './MarkdownImage.tsx';
import type { Inline } from './MarkdownNode.ts';
import { type PictureRun, splitAtImages } from './splitAtImages.ts';

interface MarkdownTextProps {
  readonly runs: readonly Inline[];
  readonly styleName?: TextStyleName;
  /** The rank of a heading. */
  readonly level?: number;
}

/** Runs of text that flow together. A picture among them stands on a line of its own. */
export function MarkdownText({ runs, styleName = 'body2', level }: MarkdownTextProps) {
  const { selectable } = useContext(MarkdownContext);
  const { textPrimary } = useColorTheme();
  const textStyle = useTextStyleTheme()[styleName];
  // Spread into each text part below, so a heading with a picture in its middle becomes two
  // headings of the same rank.
  const heading = level === undefined ? {} : { role: 'heading' as const, 'aria-level': level };
  // A text part is an array and has no `source`, which is how the two sorts of part are told
  // apart.
  return splitAtImages(runs).map((part, index) =>
    'source' in part ? (
      <MarkdownPicture key={String(index)} {...part} />
    ) : (
      <Text
        allowFontScaling={false}
        key={String(index)}
        {...heading}
        selectable={selectable}
        style={[textStyle, { color: textPrimary }]}
      >
        <Runs runs={part} />
      </Text>
    ),
  );
}

function MarkdownPicture({ source, label, link }: PictureRun) {
  const { onTapLink } = useContext(MarkdownContext);
  if (!link) return <MarkdownImage source={source} label={label} />;
  const { target, title, children } = link;
  const name = label || title || target;
  // If the picture can't be had, a text link with this name takes its place. Its children hold no
  // picture, so drawing it does not lead back here.
  return (
    <MarkdownImage
      source={source}
      label={name}
      onPress={() => onTapLink(textOf(children), target, title)}
      standIn={<MarkdownText runs={[{ ...link, children: [{ kind: 'text', text: name }] }]} />}
    />
  );
}

function Runs({ runs }: { readonly runs: readonly Inline[] }) {
  return runs.map((run, index) => <Run key={String(index)} run={run} />);
}

function Run({ run }: { readonly run: Inline }): ReactNode {
  switch (run.kind) {
    case 'text':
      return run.text;
    case 'break':
      return '\n';
    case 'image':
      return run.label;
    case 'code':
      return (
        <Text allowFontScaling={false} style={{ fontFamily: 'monospace' }}>
          {run.text}
        </Text>
      );
    case 'link':
      return <Link run={run} />;
    default:
      return (
        <Text allowFontScaling={false} style={marks[run.kind]}>
          <Runs runs={run.children} />
        </Text>
      );
  }
}

/**
 * Nested texts inherit the style around them, so strong words inside emphasis are both bold and
 * italic.
 */
const marks = {
  emphasis: { fontStyle: 'italic' },
  strong: { fontWeight: '600' },
  strike: { textDecorationLine: 'line-through' },
} as const;

function Link({ run }: { readonly run: Inline & { readonly kind: 'link' } }) {
  const { onTapLink } = useContext(MarkdownContext);
  const { textInfo } = useColorTheme();
  const open = () => onTapLink(textOf(run.children), run.target, run.title);
  const onKeyDown = (event: { readonly key?: string }) => {
    if (event.key === 'Enter') open();
  };
  return (
    <Text
      allowFontScaling={false}
      role="link"
      onPress={open}
      // In the browser a run of text hears clicks only, and a link must answer to the return key too.
      {...{ onKeyDown }}
      style={{ color: textInfo, textDecorationLine: 'underline' }}
    >
      <Runs runs={run.children} />
    </Text>
  );
}

/**
 * Collects the words at any depth. Pictures and breaks add nothing, so a link around a picture
 * alone gives an empty string.
 */
function textOf(runs: readonly Inline[]): string {
  return runs
    .map((run) => {
      if ('children' in run) return textOf(run.children);
      return 'text' in run ? run.text : '';
    })
    .join('');
}
