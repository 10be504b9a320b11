/*
 * Draws the kinds of payment as a list of bordered items under the repayment banner and a heading.
 * It keeps no state: the rows come in already filtered, their texts are looked up by name in the
 * l10n object, and a tap hands the row back to the parent, which decides what follows.
 */
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { SectionHeading, StepItem } from 'sarvo_ui';
import { StickyFooterShadow } from 'sarvo_ui_components';
import { L10nTiroRepayment } from '../../../l10n/L10nTiroRepayment.ts';
import { methodTypePicture, packageName } from '../../pictures.ts';
import { RepaymentBanner } from '../../widgets/RepaymentBanner.tsx';
import type { methodTypes } from './methodTypes.ts';

type MethodType = (typeof methodTypes)[number];

interface MethodSelectionViewProps {
  /**
   * Drawn in the order given. No type may occur twice, since it is the key of its row.
   */
  readonly offered: readonly MethodType[];
  /**
   * Gets the whole row, so the receiver has the tracking event at hand as well as the type.
   */
  readonly onTap: (chosen: MethodType) => void;
}

export function MethodSelectionView({ offered, onTap }: MethodSelectionViewProps) {
  const l10n = useL10n(L10nTiroRepayment);
  return (
    <StickyFooterShadow
      testID="__methodSelectionListContainer__"
      content={
        <>
          <RepaymentBanner />
          <SectionHeading title={l10n.repaymentMethodSelectionChoosePaymentMethod} />
          {offered.map((row) => (
            <View key={row.type} testID={`__${row.type}__`} style={styles.row}>
              <StepItem
                id={row.type}
                image={methodTypePicture(row.type)}
                imagePackage={packageName}
                title={l10n[row.title]}
                description={l10n[row.subtitle]}
                onTap={() => onTap(row)}
                isCompleted={false}
                hasError={false}
                showAction={false}
                hasBorder
              />
            </View>
          ))}
        </>
      }
    />
  );
}

// With the card's own margin, in line with the heading.
const styles = StyleSheet.create({ row: { paddingHorizontal: 10 } });
