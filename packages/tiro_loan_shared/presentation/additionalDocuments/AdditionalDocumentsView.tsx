import '../pictures.ts';
import { changeOf, FormElementEvent } from 'dynamic_forms';
import type { ElementProps } from 'dynamic_forms/rendering';
import { useEffect, useEffectEvent } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { useFeatureFlag } from 'sarvo_shared_core';
import {
  Alert,
  AssetSvgImage,
  HorizontalButtonsLayout,
  MainHeading,
  PrimaryButton,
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
import type {
  AdditionalDocuments,
  AdditionalDocumentType,
} from '../../domain/elements/AdditionalDocuments.ts';
import { sharedLoanTracking } from '../../infrastructure/TiroLoanSharedTrackingService.ts';
import { L10nTiroLoanShared } from '../../l10n/L10nTiroLoanShared.ts';
import { leaveStep } from '../leaveStep.ts';
import { documentTexts } from './documentTexts.ts';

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

/** The customer chooses what else to bring to the shop. */
export function AdditionalDocumentsView(props: ElementProps<AdditionalDocuments>) {
  const { element, dispatch } = props;
  const { selectedDocuments: chosen } = element;
  const l10n = useL10n(L10nTiroLoanShared);
  const tracking = sharedLoanTracking(useSarvoCore().di);
  const takesSocialInsurance = useFeatureFlag('us_78987__acl_social_insurance');
  const offered = element.documents
    .flatMap(({ isVisible, additionalDocumentType }) => (isVisible && additionalDocumentType) || [])
    .filter((type) => type !== 'socialInsurance' || takesSocialInsurance);
  const alert = documentsAlert(chosen);
  const trackView = useEffectEvent(() => tracking.trackScreenEvent('loan_origination_additional_documents'));
  useEffect(() => trackView(), []);

  const choose = (type: AdditionalDocumentType, isChosen: boolean) => {
    const others = chosen.filter((it) => it !== type);
    const next = isChosen ? [...others, type] : others;
    dispatch(FormElementEvent.changeValue(changeOf(element, 'selectedDocuments', next)));
  };
  const confirm = () => {
    tracking.track('loanOriginationAdditionalDocumentsClick');
    dispatch(
      FormElementEvent.changeMultipleValues([
        // Viet Nam
        changeOf(element, 'countryCode', 704),
        changeOf(element, 'documentCode', '000000'),
      ]),
    );
    leaveStep(props);
  };
  return (
    <SarvoScaffold
      appBar={<SarvoAppBar title={l10n.additionalDocuments} onGoBack={() => leaveStep(props, true)} />}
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
            <HorizontalButtonsLayout
              primaryButton={
                <PrimaryButton
                  text={l10n.confirm}
                  onPressed={areDocumentsEnough(chosen) ? confirm : undefined}
                />
              }
            />
          }
        />
      }
    />
  );
}

const styles = StyleSheet.create({ choice: { gap: spacing.s, padding: spacing.m, paddingTop: 0 } });
