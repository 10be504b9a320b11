/*
 * Draws the screen on which the customer ticks additional documents. It holds no choice of its
 * own: the chosen types come in through the props, and each tick goes out as a whole new list
 * through `onChanged`, so a checkbox changes only once the caller hands that list back. The same
 * chosen types decide whether a warning stands above the checkboxes and whether the footer button
 * has a handler.
 */
import '../pictures.ts';
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import {
  Alert,
  AssetSvgImage,
  FooterButton,
  MainHeading,
  SectionDivider,
  SectionHeading,
  spacing,
} from 'sarvo_ui';
import {
  SarvoAppBar,
  SarvoScaffold,
  SelectableContainerWithCheckbox,
  StickyFooterShadow,
} from 'sarvo_ui_components';
import { areDocumentsEnough, documentsAlert } from '../../domain/additionalDocuments.ts';
import type { AdditionalDocumentType } from '../../domain/elements/AdditionalDocuments.ts';
import { L10nTiroLoanShared } from '../../l10n/L10nTiroLoanShared.ts';
import { documentTexts } from './documentTexts.ts';

/**
 * Bare file names, from which `Picture` builds the path: `billAny` gives
 * `assets/svg/utility_bills.svg`. The `Record` makes the compiler ask for a picture as soon as a
 * type is added.
 */
const icons: Readonly<Record<AdditionalDocumentType, string>> = {
  billAny: 'utility_bills',
  labContract: 'labor_contract',
  paySlipAny: 'payslip_vn',
  bankStatement3: 'bank_statement',
  medicalInsCard: 'icon_medical',
  socialInsurance: 'social_insurance',
};

const Picture = ({ name, size }: { readonly name: string; readonly size: number }) => (
  <AssetSvgImage package="tiro_loan_shared" name={`assets/svg/${name}.svg`} width={size} height={size} />
);

/**
 * Only the types in `offered` get a checkbox, while the warning and the button go by all of
 * `chosen`.
 */
interface AdditionalDocsScreenProps {
  readonly offered: readonly AdditionalDocumentType[];
  readonly chosen: readonly AdditionalDocumentType[];
  readonly onChanged: (chosen: readonly AdditionalDocumentType[]) => void;
  readonly onConfirm: () => void;
  readonly onGoBack: () => void;
}

/** The customer chooses what else to bring to the shop. */
export function AdditionalDocsScreen(props: AdditionalDocsScreenProps) {
  const { offered, chosen, onChanged, onConfirm, onGoBack } = props;
  const l10n = useL10n(L10nTiroLoanShared);
  // A key of the texts rather than the text itself, or nothing if there is no warning to give.
  const alert = documentsAlert(chosen);
  const choose = (type: AdditionalDocumentType, isChosen: boolean) => {
    // The type is taken out in either case, so that it cannot stand in the list twice. With
    // `billAny` and `labContract` chosen, ticking `paySlipAny` puts it at the end; unticking
    // `billAny` then leaves `labContract` and `paySlipAny`. The list from the props is left
    // untouched.
    const others = chosen.filter((it) => it !== type);
    onChanged(isChosen ? [...others, type] : others);
  };
  return (
    <SarvoScaffold
      appBar={<SarvoAppBar title={l10n.additionalDocuments} onGoBack={onGoBack} />}
      body={
        <StickyFooterShadow
          content={
            <View>
              <MainHeading
                title={l10n.highApprovalRate}
                subtitle={l10n.highApprovalRateSubtitle}
                image={<Picture name="higher_approval" size={104} />}
              />
              <SectionDivider />
              <SectionHeading
                title={l10n.selectAdditionalDocs}
                subtitle={l10n.selectAdditionalDocsSubtitle}
              />
              <View style={styles.choice}>
                {alert && (
                  <Alert
                    type="warning"
                    text={l10n[alert]}
                    allCornersRounded
                    testID="__idCardDetailAlertLoanSharedAdditionalDocs__"
                  />
                )}
                {offered.map((type) => (
                  <SelectableContainerWithCheckbox
                    key={type}
                    title={l10n[documentTexts[type].title]}
                    description={l10n[documentTexts[type].description]}
                    leading={<Picture name={icons[type]} size={40} />}
                    isChecked={chosen.includes(type)}
                    onChanged={(isChosen) => choose(type, isChosen)}
                  />
                ))}
              </View>
            </View>
          }
          footer={
            <FooterButton
              text={l10n.confirm}
              onPressed={areDocumentsEnough(chosen) ? onConfirm : undefined}
            />
          }
        />
      }
    />
  );
}

const styles = StyleSheet.create({ choice: { gap: spacing.s, padding: spacing.m, paddingTop: 0 } });
