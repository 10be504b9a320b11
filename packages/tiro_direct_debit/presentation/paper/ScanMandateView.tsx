/*
 * Draws the two steps of the paper mandate, with the consent and the button to continue below
 * them. It keeps no state of its own: what is done comes in through the props, and each tap goes
 * out through a callback, so the parent has to pass the changed values back in. Only the
 * disclaimer is opened from here directly.
 */
import '../pictures.ts';
import { StyleSheet, View } from 'react-native';
import { useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import {
  LinkButton,
  MainHeading,
  PrimaryButton,
  SarvoText,
  StepItem,
  spacing,
  TertiaryButton,
  useColorTheme,
  VerticalButtonsLayout,
} from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import { DocumentConsent } from 'tiro_content/consent';
import { Screens } from 'tiro_domain';
import { L10nTiroDirectDebit } from '../../l10n/L10nTiroDirectDebit.ts';

interface ScanMandateViewProps {
  /**
   * Marks the download step as completed, which brings in the text for downloading again; the step
   * can still be tapped.
   */
  readonly hasForm: boolean;
  readonly hasPhoto: boolean;
  readonly isAgreed: boolean;
  /**
   * Puts the continue button into loading and takes the tap away from the upload step, so the
   * picture can't be replaced while it is being sent. The download step keeps its tap.
   */
  readonly isSending: boolean;
  readonly onGetForm: () => void;
  readonly onPhotograph: () => void;
  readonly onShowSample: () => void;
  /**
   * Receives the new value of the consent; the box changes only once that returns as isAgreed.
   */
  readonly onAgreed: (isAgreed: boolean) => void;
  /**
   * Handed to the button only when the form, the picture and the consent are all there. With
   * hasForm and hasPhoto true but isAgreed false, the button gets undefined instead.
   */
  readonly onContinue: () => void;
}

export function ScanMandateView(props: ScanMandateViewProps) {
  // The handler onContinue is not taken out here; the button reads it from props.
  const { hasForm, hasPhoto, isAgreed, isSending, onGetForm, onPhotograph, onShowSample, onAgreed } = props;
  const l10n = useL10n(L10nTiroDirectDebit);
  const { textSecondary } = useColorTheme();
  const navigator = useNavigator();
  const openDisclaimer = () =>
    void navigator.pushTyped(Screens.FixedDocumentScreen, {
      arguments: { type: 'rbiDisclaimer', showCloseButton: false },
    });
  // What both steps have in common. It is spread first in each StepItem, so a prop written after
  // it would win.
  const step = {
    imagePackage: 'tiro_direct_debit',
    hasError: false,
    showAction: true,
    hasBorder: true,
    isCardTappable: true,
  };
  // The body scrolls its own content apart from the footer, which holds the consent and the
  // buttons together.
  return (
    <SarvoScaffold
      testID="__scanMandateScreen__"
      appBar={<SarvoAppBar title={l10n.scanAndUpload} />}
      body={
        <StickyFooterShadow
          content={
            <View style={styles.page}>
              <MainHeading title={l10n.directDebitMandateForm} />
              <View style={styles.steps}>
                <StepItem
                  {...step}
                  id="download"
                  image="assets/images/icon_document.svg"
                  title={l10n.downloadMandateForm}
                  description={l10n.downloadAndPrintForm}
                  isCompleted={hasForm}
                  actionText={l10n.downloadForm}
                  completedActionText={l10n.downloadAgain}
                  onTap={onGetForm}
                />
                <StepItem
                  {...step}
                  id="upload"
                  image="assets/images/icon_upload_document.svg"
                  title={l10n.uploadMandateForm}
                  description={l10n.takePictureSignedFormAndUpload}
                  isCompleted={hasPhoto}
                  actionText={l10n.takePhotoUpload}
                  completedActionText={l10n.takePhoteUploadAgain}
                  onTap={isSending ? undefined : onPhotograph}
                />
              </View>
              <SarvoText.body2 color={textSecondary} style={styles.note}>
                {l10n.signatureNote}
              </SarvoText.body2>
              <TertiaryButton text={l10n.viewSampleForm} onPressed={onShowSample} />
            </View>
          }
          footer={
            <>
              <DocumentConsent
                isAgreed={isAgreed}
                onAgreed={onAgreed}
                pieces={[l10n.iAgreeToThe, { text: l10n.declaration, type: 'declaration' }]}
                testID="__agreeToDeclaration__"
              />
              <VerticalButtonsLayout
                primaryButton={
                  <PrimaryButton
                    text={l10n.continueWord.toUpperCase()}
                    isLoading={isSending}
                    onPressed={hasForm && hasPhoto && isAgreed ? props.onContinue : undefined}
                    testID="__continueButton__"
                  />
                }
                tertiaryButton={<LinkButton text={l10n.rbiDisclaimer} onPressed={openDisclaimer} />}
              />
            </>
          }
        />
      }
    />
  );
}

const styles = StyleSheet.create({
  page: { paddingBottom: spacing.m },
  steps: { paddingHorizontal: spacing.s },
  note: { padding: spacing.m },
});
