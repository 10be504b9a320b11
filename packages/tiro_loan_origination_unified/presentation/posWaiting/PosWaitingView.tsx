import type { ElementProps } from 'dynamic_forms/rendering';
import { KubPlatform } from 'kub_platform';
import { useOnOpened, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { epochMilliseconds } from 'sarvo_shared_core';
import { FooterButton } from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import { hosts } from 'tiro_config';
import { documentTexts, leaveStep, sharedLoanEvents, useWaiting } from 'tiro_loan_shared/forms';
import { L10nTiroLoanShared } from 'tiro_loan_shared/texts';
import { useTracking } from 'tiro_tracking';
import type { PosWaiting } from '../../domain/elements/PosWaiting.ts';
import { loanTracking } from '../../infrastructure/loanTracking.ts';
import { L10nTiroLoanOriginationUnified } from '../../l10n/L10nTiroLoanOriginationUnified.ts';
import { PosWaitingContent } from './PosWaitingContent.tsx';

/** Tells the customer which shop expects them. The application goes on by itself once they have been there. */
export function PosWaitingView(props: ElementProps<PosWaiting>) {
  const { selectedPosInfo, selectedTime, documents, qrData, applicationCode } = props.element;
  const { di, navigator } = useSarvoCore();
  const l10n = useL10n(L10nTiroLoanOriginationUnified);
  const shared = useL10n(L10nTiroLoanShared);
  const tracking = loanTracking(di);
  const sharedTracking = useTracking(sharedLoanEvents);
  useWaiting(props.element, () => leaveStep(props));
  useOnOpened(() => {
    tracking.trackScreen('visit_store');
    if (qrData) sharedTracking.trackScreen('loan_origination_qr_code');
  });
  const goHome = () => void navigator.toMainScreen();
  const showPartnerStores = () => {
    sharedTracking.track('loanOriginationQrCodeGoToPartnerStores');
    void KubPlatform.launchUrl(hosts.partnerStoresUrl);
  };
  return (
    <SarvoScaffold
      testID="__posWaitingScreen__"
      appBar={<SarvoAppBar title={l10n.applicationStatus} leading="close" onClose={goHome} />}
      body={
        <StickyFooterShadow
          content={
            <PosWaitingContent
              posInfo={selectedPosInfo}
              visitDate={epochMilliseconds(selectedTime) === 0 ? undefined : selectedTime}
              documents={documents.flatMap(({ additionalDocumentType: type }) =>
                type ? shared[documentTexts[type].shortTitle] : [],
              )}
              qrData={qrData}
              applicationCode={applicationCode}
              onShowPartnerStores={hosts.partnerStoresUrl ? showPartnerStores : undefined}
            />
          }
          footer={
            <FooterButton
              text={l10n.goToHome}
              onPressed={() => {
                sharedTracking.track('loanOriginationQrCodeGoToHomePage');
                tracking.track('loanOriginationPosWaitingClick');
                goHome();
              }}
            />
          }
        />
      }
    />
  );
}
