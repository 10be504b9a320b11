/*
 * Shows a question as a heading with its answer as Markdown below. The document arrives complete
 * as an argument, so there is no request and no loading or error state. FaqMenuScreen leads here,
 * while both search screens open FaqItemScreen, which also tracks its opening and takes a vote.
 */
import { View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { SarvoText, spacing } from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import type { FaqItemArguments } from '../../domain/screens.ts';
import { L10nTiroContent } from '../../l10n/L10nTiroContent.ts';
import { ContentMarkdown } from '../shared/ContentMarkdown.tsx';

/** A question and its answer. */
export function FaqDetailScreen({ document: { title, text } }: FaqItemArguments) {
  const { menuFaq } = useL10n(L10nTiroContent);
  return (
    <SarvoScaffold
      appBar={<SarvoAppBar title={menuFaq} />}
      body={
        <StickyFooterShadow
          content={
            <View style={{ padding: spacing.m, gap: spacing.m }}>
              <SarvoText.subtitle1 role="heading" aria-level={1}>
                {title}
              </SarvoText.subtitle1>
              <ContentMarkdown text={text} />
            </View>
          }
        />
      }
    />
  );
}
