/*
 * Shows a bottom sheet for an agent code and resolves with the code once the check accepts it. The
 * sheet's close function is handed down as onAccepted, so useCodeCheck ends the sheet itself. A
 * pattern guards the button before any request is made.
 */
import { type SarvoNavigator, useBackGuard } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import {
  FooterButton,
  InputText,
  SarvoPadding,
  SarvoShimmer,
  SarvoText,
  SectionHeading,
  showSarvoBottomSheet,
  spacing,
} from 'sarvo_ui';
import { L10nSarvoUi } from 'sarvo_ui/texts';
import { L10nTiroLoanOriginationUnified } from '../../l10n/L10nTiroLoanOriginationUnified.ts';
import { useCodeCheck } from './useCodeCheck.ts';

/** The code of the shop's agent who helps the customer; an empty one if nobody does, nothing if it stays. */
export const askAgentCode = (navigator: SarvoNavigator, agentCode = '') =>
  showSarvoBottomSheet<string>(navigator, ({ close }) => (
    <AgentCodeBottomSheet agentCode={agentCode} onAccepted={close} />
  ));

interface AgentCodeBottomSheetProps {
  readonly agentCode: string;
  readonly onAccepted: (agentCode: string) => void;
}

/**
 * Matches nothing at all, or 4 to 10 lower-case letters and digits: sa1234 and 0042 pass, SA1
 * fails. The empty alternative lets a customer confirm that no agent helped.
 */
const pattern = /^(|[a-z0-9]{4,10})$/;

function AgentCodeBottomSheet({ agentCode, onAccepted }: AgentCodeBottomSheetProps) {
  const l10n = useL10n(L10nTiroLoanOriginationUnified);
  const { inputIsInvalid } = useL10n(L10nSarvoUi);
  // The given code seeds the check as well as the input, so it can be confirmed without being
  // typed again.
  const { code, isRefused, isChecking, change, check } = useCodeCheck(agentCode, onAccepted);
  // Going back is held off while a check runs, so the sheet is still there when the answer closes
  // it.
  useBackGuard(() => !isChecking);
  return (
    <SarvoShimmer isLoading={isChecking}>
      <SectionHeading title={l10n.enterAgentCode} />
      <SarvoPadding value={spacing.m} left right bottom>
        <SarvoText.body2>{l10n.agentCodeDescription}</SarvoText.body2>
      </SarvoPadding>
      <InputText
        testID="__agentCodeInput__"
        label={l10n.agentCode}
        initValue={agentCode}
        maxLength={10}
        validationRegExp={pattern}
        isError={isRefused}
        helpText={isRefused ? inputIsInvalid(l10n.agentCode) : ''}
        onChanged={change}
      />
      <FooterButton text={l10n.confirm} onPressed={pattern.test(code) ? check : undefined} />
    </SarvoShimmer>
  );
}
