import { useBlocListener } from 'sarvo_bloc';
import { useEntry, useSarvoCore, whenOnTop } from 'sarvo_core';
import { trackingOf } from 'tiro_tracking';
import {
  type RepaymentMainBloc,
  RepaymentMainEvent,
  type RepaymentMainState,
} from '../../application/main/RepaymentMainBloc.ts';
import { isSameContract } from '../../domain/contracts/contractNumberOf.ts';
import { isPayable } from '../../domain/contracts/isPayable.ts';
import { RepaymentScreens } from '../../domain/screens.ts';
import { repaymentEvents } from '../../infrastructure/repaymentEvents.ts';
import { tellNewDebt } from '../debt/debtDialogs.ts';
import { leaveRepayment } from '../leaveRepayment.ts';
import { showMainDialog } from './mainDialogs.ts';

/** The screen is on its way in for about that long. */
const transition = 200;

/**
 * What a new list of contracts leads to on its own: another screen, a dialog or, where the customer is to choose
 * among several, the sheet that `chooseContract` opens.
 */
export function useContractNews(bloc: RepaymentMainBloc, chooseContract: (() => void) | undefined): void {
  const core = useSarvoCore();
  const { di, navigator } = core;
  const { entry } = useEntry();

  const tell = async (news: NonNullable<RepaymentMainState['contractGone']>) => {
    // The payment itself changes the list, while its summary or receipt lies above.
    const isStillOpen = await whenOnTop(navigator, entry);
    if (!isStillOpen || bloc.state.contractGone !== news) return;
    const { track } = trackingOf(di, repaymentEvents);
    const isRead = await showMainDialog(navigator, track, news.next ? 'nextContract' : 'noContractLeft');
    if (!isRead) return;
    if (news.next) bloc.add(RepaymentMainEvent.updateContract(news.next));
    else leaveRepayment(core);
  };

  useBlocListener(bloc, (previous, next) => {
    const { selectedContract: seen } = previous;
    const { selectedContract: current } = next;
    if (next.isShowNoLoan && !previous.isShowNoLoan) {
      void navigator.pushReplacementTyped(RepaymentScreens.RepaymentNoLoanScreen, { entry });
    } else if (next.contractGone && next.contractGone !== previous.contractGone) {
      void tell(next.contractGone);
    } else if (seen && current && seen !== current && isSameContract(seen, current)) {
      void tellNewDebt(core, entry, seen, current);
    } else if (chooseContract && !seen && current) {
      if (next.contracts.filter(isPayable).length < 2) return;
      setTimeout(() => {
        if (navigator.stack.top === entry) chooseContract();
      }, transition);
    }
  });
}
