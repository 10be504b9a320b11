/*
 * Turns changes of a bloc's e-mail status into toasts, one text for success and two for failures.
 */
import { useBlocListener } from 'sarvo_bloc';
import { useL10n } from 'sarvo_l10n';
import { showToast } from 'sarvo_ui';
import { L10nTiroSelfService } from '../l10n/L10nTiroSelfService.ts';
import type { ContractualDocumentBloc } from './ContractualDocumentBloc.ts';

/** Tells whether a document went out by e-mail. */
export function useMailNotices(bloc: ContractualDocumentBloc): void {
  const l10n = useL10n(L10nTiroSelfService);
  useBlocListener(bloc, (previous, next) => {
    // A change elsewhere in the state leaves the e-mail status as it was; without this check it
    // would show the same toast again.
    if (previous.sendEmailStatus === next.sendEmailStatus) return;
    if (next.sendEmailStatus === 'sent') showToast(l10n.emailSent);
    if (next.sendEmailStatus === 'noAddress') showToast(l10n.noRegisteredEmail, { isFailure: true });
    if (next.sendEmailStatus === 'error') showToast(l10n.emailWasNotSent, { isFailure: true });
  });
}
