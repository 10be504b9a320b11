/*
 * Shows a mandate's summary, a note that ends in its end date, and one footer button. Whether the
 * mandate is set up decides the top and the bottom together. It keeps no state and leaves
 * navigation to its caller.
 */
import { StyleSheet } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { FooterButton, MainHeading, SarvoText, spacing, useColorTheme } from 'sarvo_ui';
import { StickyFooterShadow } from 'sarvo_ui_components';
import { isSetUp, type Mandate } from '../../domain/mandate/Mandate.ts';
import { L10nTiroDirectDebit } from '../../l10n/L10nTiroDirectDebit.ts';
import { Hint } from './Hint.tsx';
import { MandateSummary } from './MandateSummary.tsx';

interface MandateDetailsViewProps {
  readonly mandate: Mandate;
  readonly onContinue: () => void;
  readonly onHome: () => void;
}

export function MandateDetailsView({ mandate, onContinue, onHome }: MandateDetailsViewProps) {
  const l10n = useL10n(L10nTiroDirectDebit);
  const { textSecondary } = useColorTheme();
  // Worked out once so that hint and button can't disagree: a mandate that is set up gets the hint
  // and the way home, any other the heading and Continue. A finished mandate therefore offers no
  // second set-up.
  const isDone = isSetUp(mandate);
  return (
    <StickyFooterShadow
      content={
        <>
          {isDone ? <Hint text={l10n.mandateIsSetUp} /> : <MainHeading title={l10n.ddmDetailSubTitle} />}
          <MandateSummary mandate={mandate} />
          <SarvoText.caption2 color={textSecondary} style={styles.note}>
            {l10n.ddmDetailBottomMessage}
            {mandate.endDate}
          </SarvoText.caption2>
        </>
      }
      footer={
        isDone ? (
          <FooterButton text={l10n.goToHomePage} onPressed={onHome} testID="__homeButton__" />
        ) : (
          <FooterButton
            text={l10n.continueWord.toUpperCase()}
            onPressed={onContinue}
            testID="__continueButton__"
          />
        )
      }
    />
  );
}

const styles = StyleSheet.create({ note: { padding: spacing.m } });
