/*
 * Turns the data of an identity card into labelled rows and shows them as a list. The rows are
 * built apart from the component, so that other views can put them into plain text with the number
 * hidden in the same way.
 */
import { Fragment } from 'react';
import { View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { ExtendedInfoListItem, ListDivider } from 'sarvo_ui';
import type { IdCardFormModel, PostalAddress } from 'tiro_domain';
import { hideContent } from '../../domain/hideContent.ts';
import { L10nTiroLoanShared } from '../../l10n/L10nTiroLoanShared.ts';

interface CardSummaryProps {
  readonly card: IdCardFormModel;
}

/**
 * Matched to the rows by position, so this order has to follow that of `cardRows`.
 */
const rowKeys = [
  '__idCardAppFormIdNumber__',
  '__idCardAppFormResidentialAddress__',
  '__idCardAppFormCorrespondenceAddress__',
];

/** What the customer has confirmed. */
export function CardSummary({ card }: CardSummaryProps) {
  // The label of a row is also its React key, so no two labels may be the same.
  const rows = cardRows(card, useL10n(L10nTiroLoanShared));
  return (
    <View>
      {rows.map(([label, value], index) => (
        <Fragment key={label}>
          {index > 0 && <ListDivider />}
          <ExtendedInfoListItem title={label} value={value} testID={rowKeys[index]} />
        </Fragment>
      ))}
    </View>
  );
}

/** Labels and values. Nobody who looks over the customer's shoulder is to learn the number. */
export const cardRows = (card: IdCardFormModel, l10n: typeof L10nTiroLoanShared) => [
  [l10n.idNumber, hideContent(card.idNumber)] as const,
  [l10n.residentialAddress, inOneLine(card.firstAddress)] as const,
  [
    l10n.correspondenceAddress,
    inOneLine(card.isAddressSame ? card.firstAddress : card.secondAddress),
  ] as const,
];

/**
 * Missing parts leave no stray comma: house 12, street Lê Lợi, no ward, district Quận 1 and no
 * region give "12 Lê Lợi, Quận 1".
 */
function inOneLine({ houseNumber, streetName, ward, district, region }: PostalAddress): string {
  const street = [houseNumber, streetName].filter(Boolean).join(' ');
  return [street, ward?.value, district?.value, region?.value].filter(Boolean).join(', ');
}
