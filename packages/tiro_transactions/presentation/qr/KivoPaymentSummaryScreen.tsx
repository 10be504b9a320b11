import { useBloc, useBlocListener } from 'sarvo_bloc';
import { useEntry, useOnOpened, useOwnBloc, useSarvoCore, whenOnTop } from 'sarvo_core';
import { showNotice } from 'sarvo_ui';
import { L10nTiroPayment } from 'tiro_payment/texts';
import { KivoPaymentCubit } from '../../application/KivoPaymentCubit.ts';
import type { KivoPaymentSummaryScreenArgs } from '../../domain/screens.ts';
import { qrRepository } from '../../infrastructure/qrRepository.ts';
import { KivoPaymentSummaryView } from './KivoPaymentSummaryView.tsx';
import { showQrProblem } from './qrDialogs.ts';

/** A scanned order, and the instalments that can pay it. */
export function KivoPaymentSummaryScreen(payment: KivoPaymentSummaryScreenArgs) {
  const { di, navigator } = useSarvoCore();
  const { entry, close } = useEntry();
  const cubit = useOwnBloc(() => new KivoPaymentCubit(qrRepository(di)));
  useOnOpened(() => cubit.load(payment));
  useBlocListener(cubit, (previous, next) => {
    if (previous.step !== 'failed' && next.step === 'failed') void tellFailure();
  });
  const tellFailure = async () => {
    // A link or a message may have led elsewhere meanwhile.
    if (!(await whenOnTop(navigator, entry))) return;
    if (await showQrProblem(navigator, 'systemError')) void cubit.load(payment);
    else close();
  };
  const goHome = () => void navigator.toMainScreen();
  /** The back-end has no call yet that pays an order: whoever stands in a shop has to know. */
  const tellUnpaid = async () => {
    const { kivoPaymentSummaryDisabledAlert: title, backToHomepage: button } = L10nTiroPayment;
    if (await showNotice(navigator, { title, button })) goHome();
  };
  return (
    <KivoPaymentSummaryView
      transaction={payment.transaction}
      state={useBloc(cubit)}
      onSelected={(offer) => cubit.select(offer)}
      onConfirm={() => void tellUnpaid()}
      onHome={goHome}
    />
  );
}
