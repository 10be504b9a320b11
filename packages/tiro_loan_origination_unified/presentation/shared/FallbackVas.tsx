import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useEntry } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { CurrencyFormatter } from 'sarvo_shared_core';
import {
  LabelValue,
  PrimaryButton,
  SectionHeading,
  spacing,
  TertiaryButton,
  VerticalButtonsLayout,
} from 'sarvo_ui';
import { SelectableContainerWithoutCheckbox } from 'sarvo_ui_components';
import { L10nTiroLoanOriginationUnified } from '../../l10n/L10nTiroLoanOriginationUnified.ts';

interface FallbackVasProps {
  readonly name: string;
  readonly description: string;
  readonly picture: ReactNode;
  /** Of the service, for each month. */
  readonly amount?: number | undefined;
  /** Of the loan with the service, if it is known. */
  readonly monthlyInstalment: number | undefined;
  /** The customer has just taken another service: their loan is secured. */
  readonly isSecured?: boolean;
  /** Gives whether the customer chose the service there. */
  readonly onShowDetails: () => Promise<boolean>;
}

/** A smaller service for whoever declined the first. The sheet closes with whether the customer takes it. */
export function FallbackVas({
  amount = 0,
  monthlyInstalment,
  isSecured = false,
  ...service
}: FallbackVasProps) {
  const l10n = useL10n(L10nTiroLoanOriginationUnified);
  const { close } = useEntry();
  const monthly = (value: number) => l10n.valueMonts(CurrencyFormatter.formatCurrency(value));
  const showDetails = async () => {
    if (await service.onShowDetails()) close(true);
  };
  return (
    <View>
      <SectionHeading
        title={isSecured ? l10n.moreProtection : l10n.itIsRiskyNoSecureLoan}
        subtitle={l10n.offerLite}
      />
      <View style={styles.offer}>
        <SelectableContainerWithoutCheckbox
          title={service.name}
          subtitle={monthly(amount)}
          description={service.description}
          leading={service.picture}
          onButtonPressed={() => void showDetails()}
        />
      </View>
      {monthlyInstalment !== undefined && (
        <LabelValue label={l10n.monthlyInstallmentWithFee} value={monthly(monthlyInstalment)} isProminent />
      )}
      <VerticalButtonsLayout
        primaryButton={<PrimaryButton text={l10n.secureWithLite} onPressed={() => close(true)} />}
        tertiaryButton={<TertiaryButton text={l10n.noThanks} onPressed={() => close(false)} />}
      />
    </View>
  );
}

const styles = StyleSheet.create({ offer: { paddingHorizontal: spacing.m, paddingBottom: spacing.s } });
