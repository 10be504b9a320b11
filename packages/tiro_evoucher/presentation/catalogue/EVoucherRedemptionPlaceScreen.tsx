/*
 * Lists the places that accept a voucher, loaded by the voucher's id. A 'notAvailable' failure
 * leads to another screen, while an empty but successful answer shows the no-result view in place.
 * Otherwise each place becomes a row that cannot be opened.
 */
import { useL10n } from 'sarvo_l10n';
import { ListItemRow } from 'sarvo_ui';
import { LoadedView, SarvoAppBar, SarvoScaffold, StickyFooterShadow, useLoaded } from 'sarvo_ui_components';
import { type EVoucherDetailsRouteArgs, VoucherScreens } from '../../domain/screens.ts';
import { L10nTiroEvoucher } from '../../l10n/L10nTiroEvoucher.ts';
import { EVoucherNoSearchResult } from '../deadEnds.tsx';
import { drawn } from '../pictures.ts';
import { useGiveWay } from '../useGiveWay.ts';
import { useVouchers } from '../useVouchers.ts';

/** Where a voucher can be used. */
export function EVoucherRedemptionPlaceScreen({ voucherId }: EVoucherDetailsRouteArgs) {
  const l10n = useL10n(L10nTiroEvoucher);
  const vouchers = useVouchers();
  const giveWay = useGiveWay();
  const places = useLoaded(async () => {
    const answer = await vouchers.retrieveRedemptionPlaces(voucherId);
    // Other failures start nothing here and are left to LoadedView.
    if (answer.isErr() && answer.error.case === 'notAvailable')
      giveWay(VoucherScreens.EVoucherNoResultsFoundScreen);
    // useLoaded needs the answer in either case, also once giveWay has been called.
    return answer;
  });
  // The subtitle puts the opening hours on a new line under the address, or shows the address
  // alone where there are none. Four lines leave room for a long address.
  return (
    <SarvoScaffold
      appBar={<SarvoAppBar title={l10n.tiroEvoucherRedemptionPlacesTitle} />}
      body={
        <LoadedView content={places} screenName="evoucher_redemption_place">
          {(found) =>
            found.length === 0 ? (
              <EVoucherNoSearchResult />
            ) : (
              <StickyFooterShadow
                content={found.map(({ name, address, openingHours }) => (
                  <ListItemRow
                    key={address}
                    title={name}
                    subtitle={openingHours ? `${address}\n${openingHours}` : address}
                    subtitleMaxLines={4}
                    leading={drawn('place', 40)}
                    showArrow={false}
                  />
                ))}
              />
            )
          }
        </LoadedView>
      }
    />
  );
}
