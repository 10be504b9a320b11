/*
 * Lays out all sections of the application under one heading, with a button to send them in a
 * footer that stays in view. Each section is drawn by its own element view, so this page knows
 * nothing of their content; whether sending is possible is decided by the caller through
 * `onSubmit`.
 */
import type { FormElement } from 'dynamic_forms';
import { FormElementView } from 'dynamic_forms/rendering';
import { Fragment } from 'react';
import { View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { FooterButton, MainHeading, SectionDivider } from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import { L10nTiroLoanOriginationUnified } from '../../l10n/L10nTiroLoanOriginationUnified.ts';
import { useContinueLater } from '../steps/useContinueLater.ts';

interface ApplicationSummaryProps {
  readonly sections: readonly FormElement[];
  readonly onGoBack: () => void;
  /** Nothing while a part is missing. */
  readonly onSubmit: (() => void) | undefined;
}

/** What the customer told, to be looked through before the lender gets it. */
export function ApplicationSummary({ sections, onGoBack, onSubmit }: ApplicationSummaryProps) {
  const l10n = useL10n(L10nTiroLoanOriginationUnified);
  // Gives the menu items of the app bar, through which the customer can put the application off.
  const continueLater = useContinueLater();
  // Dividers stand between sections only: three sections get two. A section without an id is keyed
  // by its place in the list.
  return (
    <SarvoScaffold
      appBar={
        <SarvoAppBar title={l10n.applicationForm} onGoBack={onGoBack} moreActionsMenuItems={continueLater} />
      }
      body={
        <StickyFooterShadow
          content={
            <View>
              <MainHeading title={l10n.reviewInformation} centerAlign />
              {sections.map((section, index) => (
                <Fragment key={section.id ?? index}>
                  {index > 0 && <SectionDivider />}
                  <FormElementView element={section} />
                </Fragment>
              ))}
            </View>
          }
          footer={<FooterButton text={l10n.submitApproval} onPressed={onSubmit} />}
        />
      }
    />
  );
}
