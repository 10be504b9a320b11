import { useEffect } from 'react';
import { useDependency, useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { PrimaryButton, VerticalButtonsLayout } from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import { IRepaymentStorage } from '../../domain/IRepaymentStorage.ts';
import { type RepaymentPtpRouteArgs, RepaymentScreens } from '../../domain/screens.ts';
import { TiroRepaymentTrackingServiceToken } from '../../infrastructure/tracking/TiroRepaymentTrackingService.ts';
import { L10nTiroRepayment } from '../../l10n/L10nTiroRepayment.ts';
import { PromiseIntroduction } from './PromiseIntroduction.tsx';

/** Comes once for each contract. */
export function PromiseIntroductionScreen({ ptpContract }: RepaymentPtpRouteArgs) {
  const navigator = useNavigator();
  const l10n = useL10n(L10nTiroRepayment);
  const tracking = useDependency(TiroRepaymentTrackingServiceToken);
  const storage = useDependency(IRepaymentStorage);
  const { entityId } = ptpContract;
  useEffect(() => void storage.setPromiseToPayIntroIsShown(entityId), [storage, entityId]);

  const goOn = () => {
    tracking.trackPromiseToPayIntroductionClickContinue();
    void navigator.pushTyped(RepaymentScreens.RepaymentPtpOptionsScreen, { arguments: { ptpContract } });
  };
  return (
    <SarvoScaffold
      appBar={<SarvoAppBar title={l10n.introduction} />}
      body={
        <StickyFooterShadow
          content={<PromiseIntroduction />}
          footer={
            <VerticalButtonsLayout
              primaryButton={
                <PrimaryButton
                  text={l10n.continueWord}
                  onPressed={goOn}
                  testID="__ptpIntroductionContinue__"
                />
              }
            />
          }
        />
      }
    />
  );
}
