import { useEntry, useNavigator } from 'sarvo_core';
import { VoucherScreens } from '../domain/screens.ts';

/** Says that the voucher service is out of order. Whoever has left the calling screen by then hears nothing of it. */
export function useSayOutOfOrder(): () => void {
  const navigator = useNavigator();
  const { entry } = useEntry();
  return () => {
    if (navigator.stack.page === entry) void navigator.pushTyped(VoucherScreens.EVoucherCommonErrorScreen);
  };
}
