/*
 * The frame shared by both transfer pages: contract details on top, the account passed in as
 * children below, and a button back to the homepage that stays in the footer. Values arrive ready
 * to show, so the callers decide on formatting and on what replaces a missing one.
 */
import type { ReactNode } from 'react';
import { useL10n } from 'sarvo_l10n';
import { ExtendedInfoListItem, FooterButton, Section, SectionDivider, SectionHeading } from 'sarvo_ui';
import { StickyFooterShadow } from 'sarvo_ui_components';
import type { RepaymentContract } from 'tiro_domain';
import { contractNumberOf } from '../../domain/contracts/contractNumberOf.ts';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';
import { numberName } from '../widgets/describeContract.ts';

interface TransferPageProps {
  readonly heading: string;
  /**
   * The label comes along with the value because the two callers word it differently. The order
   * matters: the first is shown as the title, the second as the value.
   */
  readonly amount: readonly [label: string, value: string];
  readonly dueDate: readonly [label: string, value: string];
  readonly contract: RepaymentContract;
  /** Where the money goes. */
  readonly children: ReactNode;
  readonly onDone: () => void;
}

/** What the customer needs for a transfer at their own bank. */
export function TransferPage({ heading, amount, dueDate, contract, children, onDone }: TransferPageProps) {
  // Used for the texts that don't vary between callers: the name of the contract number, which
  // depends on the contract, and the footer button.
  const l10n = useL10n(L10nTiroRepayment);
  return (
    <StickyFooterShadow
      content={
        <>
          <Section heading={<SectionHeading title={heading} testID="__contractInfoTitle__" />}>
            <ExtendedInfoListItem
              title={amount[0]}
              value={amount[1]}
              boldValue
              testID="__totalAmountInfo__"
            />
            <ExtendedInfoListItem title={dueDate[0]} value={dueDate[1]} testID="__dueDateInfo__" />
            <ExtendedInfoListItem
              title={numberName(contract, l10n)}
              value={contractNumberOf(contract)}
              testID="__contractNumberInfo__"
            />
          </Section>
          <SectionDivider />
          {children}
        </>
      }
      footer={<FooterButton text={l10n.backToHomepage} onPressed={onDone} testID="__backToHomeButton__" />}
    />
  );
}
