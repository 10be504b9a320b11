/*
 * Lays out the summary from top to bottom: a header with the approval, a warning that names the
 * lender, the important notes, then the sections from the back-end in the order they came. It only
 * reads the element and sends nothing, which lets it be drawn without the confirm button.
 */
import { FormElementView } from 'dynamic_forms/rendering';
import { View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { Alert, useColorTheme } from 'sarvo_ui';
import type { LoanSignatureProductSummary } from '../../domain/summary/ProductSummary.ts';
import { L10nTiroLoanSignature } from '../../l10n/L10nTiroLoanSignature.ts';
import { loanTexts } from '../shared/loanTexts.ts';
import { Sections } from '../shared/Sections.tsx';
import { SignatureHeader } from '../shared/SignatureHeader.tsx';
import { ImportantSection } from './ImportantSection.tsx';

/** What was approved, by whom, and in which sections the back-end tells the rest. */
export function SummaryContent({ element }: { readonly element: LoanSignatureProductSummary }) {
  const l10n = useL10n(L10nTiroLoanSignature);
  const { white } = useColorTheme();
  // The two optional texts are tested differently. An empty otpTarget gives the general
  // description, whereas lenderName is left out only when undefined, so an empty one would still
  // bring up the warning.
  const { components, lenderName, loanType, otpTarget } = element;
  // A loan type missing from loanTexts gives undefined here, and the title is then written with an
  // empty product name.
  const product = loanTexts.get(loanType)?.name;
  return (
    <Sections>
      <SignatureHeader
        pose="5star"
        title={l10n.productApproved(product ? l10n[product] : '')}
        description={
          otpTarget ? l10n.productApprovedDescriptionOtp(otpTarget) : l10n.productApprovedDescription
        }
        label={l10n.applicationNumber}
        value={element.applicationNumber}
      />
      {lenderName !== undefined && (
        <View style={{ backgroundColor: white }}>
          <Alert
            type="warning"
            text={l10n.loanSignatureSummaryLenderName(lenderName)}
            hasPadding
            allCornersRounded
          />
        </View>
      )}
      {element.showImportant && (
        <ImportantSection
          days={element.signInDays}
          hasContractNote={loanType === 'CashLoan' && element.showContractInfo}
        />
      )}
      {components.map((component, index) => (
        <FormElementView key={component.id ?? index} element={component} />
      ))}
    </Sections>
  );
}
