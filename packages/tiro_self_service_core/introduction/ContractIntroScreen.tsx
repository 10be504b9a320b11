import { useDependency, useEntry } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { PrimaryButton, VerticalButtonsLayout } from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import type { ContractIntroRouteArguments } from '../domain/screens.ts';
import { L10nTiroSelfService } from '../l10n/L10nTiroSelfService.ts';
import { featuresOf } from '../products/products.ts';
import { SelfServiceTrackingServiceToken } from '../tracking/SelfServiceTrackingService.ts';

/** Tells new customers what their product is for. Closes with true once they want to go on. */
export function ContractIntroScreen({ type, contractNumber }: ContractIntroRouteArguments) {
  const l10n = useL10n(L10nTiroSelfService);
  const tracking = useDependency(SelfServiceTrackingServiceToken);
  const { close } = useEntry();
  const { introduction } = featuresOf(type);
  const finish = () => {
    void tracking.trackRelCelOnboardingScreenView(contractNumber, type);
    close(true);
  };
  return (
    <SarvoScaffold
      appBar={<SarvoAppBar title={introduction && l10n[introduction.title]} />}
      body={
        <StickyFooterShadow
          content={introduction && <introduction.Content />}
          footer={
            <VerticalButtonsLayout
              primaryButton={<PrimaryButton text={l10n.continueWord} onPressed={finish} />}
            />
          }
        />
      }
    />
  );
}
