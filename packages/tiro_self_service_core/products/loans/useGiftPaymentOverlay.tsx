import { useEffect, useEffectEvent } from 'react';
import { useBloc } from 'sarvo_bloc';
import { useNavigator } from 'sarvo_core';
import { PrimaryButton, SarvoText, showSarvoOverlay, useColorTheme } from 'sarvo_ui';
import { L10nTiroSelfService } from '../../l10n/L10nTiroSelfService.ts';
import { type LoanDetailBloc, LoanDetailEvent } from './LoanDetailBloc.ts';
import { freeInstallmentsCount } from './loanSituation.ts';

/** Tells the customer once that a loan may earn them free instalments. */
export function useGiftPaymentOverlay(bloc: LoanDetailBloc): void {
  const navigator = useNavigator();
  const isWanted = useBloc(bloc, ({ showGiftPaymentOverlay }) => showGiftPaymentOverlay);
  const show = useEffectEvent(async () => {
    const { data } = bloc.state;
    const { okGotIt, celGiftPaymentOverlayTitle } = L10nTiroSelfService;
    await showSarvoOverlay(
      navigator,
      ({ close }) => <PrimaryButton text={okGotIt} onPressed={() => close()} />,
      {
        title: celGiftPaymentOverlayTitle,
        body: <GiftText count={data ? freeInstallmentsCount(data) : 1} />,
        dismissible: false,
      },
    );
    bloc.add(LoanDetailEvent.setGiftPaymentOverlayDone());
  });
  useEffect(() => {
    if (isWanted) void show();
  }, [isWanted]);
}

function GiftText({ count }: { readonly count: number }) {
  const { textSecondary } = useColorTheme();
  const { celGiftPaymentOverlayText1, celGiftPaymentOverlayTextCount } = L10nTiroSelfService;
  return (
    <SarvoText.body2 color={textSecondary} textAlign="center">
      {count === 1 ? celGiftPaymentOverlayText1 : celGiftPaymentOverlayTextCount(count)}
    </SarvoText.body2>
  );
}
