/*
 * Shows an overlay about free instalments, once for each contract. Rendering works out whether the
 * loan qualifies, and an effect on that answer starts `show`. That looks for a stored note, waits
 * for the screen to be on top, shows the overlay and only then stores the note.
 */
import { useEffect, useEffectEvent } from 'react';
import { useEntry, useSarvoCore, whenOnTop } from 'sarvo_core';
import { useFeatureFlag } from 'sarvo_shared_core';
import { PrimaryButton, SarvoText, showSarvoOverlay, useColorTheme } from 'sarvo_ui';
import { noteOf, readNotes } from '../../introduction/readNotes.ts';
import { L10nTiroSelfService } from '../../l10n/L10nTiroSelfService.ts';
import { giftPaymentFlag } from './giftNotes.ts';
import type { LoanDetail } from './LoanDetail.ts';
import { freeInstallmentsCount } from './loanSituation.ts';

/** Tells the customer once that a loan may earn them free instalments. */
export function useGiftPaymentOverlay(contractNumber: string, loan: LoanDetail | undefined): void {
  const { di, navigator } = useSarvoCore();
  const { entry } = useEntry();
  const isOn = useFeatureFlag(giftPaymentFlag);
  // False while the loan is loading, so the effect gets its chance when the loan arrives.
  const mayEarn = isOn && loan?.giftPaymentBanner === 'waitingForFulfillment';
  // An effect event sees the latest loan and contract number, without either having to be a
  // dependency that would run the effect again.
  const show = useEffectEvent(async () => {
    const [notes, note] = [readNotes(di), noteOf('loanGiftPaymentOverlay', contractNumber)];
    if (await notes.has(note)) return;
    // Leaving here stores no note, so the overlay can still be shown another time.
    if (!(await whenOnTop(navigator, entry))) return;
    const { okGotIt, celGiftPaymentOverlayTitle } = L10nTiroSelfService;
    await showSarvoOverlay(
      navigator,
      (overlay) => <PrimaryButton text={okGotIt} onPressed={() => overlay.close()} />,
      {
        title: celGiftPaymentOverlayTitle,
        body: <GiftText count={loan ? freeInstallmentsCount(loan) : 1} />,
        dismissible: false,
      },
    );
    // Comes after the await, so an overlay that fails with an error is not noted as seen.
    void notes.add(note);
  });
  // Depends on the answer alone: a reloaded loan that still qualifies does not start `show` again.
  useEffect(() => {
    if (mayEarn) void show();
  }, [mayEarn]);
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
