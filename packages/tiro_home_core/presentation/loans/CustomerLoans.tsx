/*
 * Shows the customer's products below a header, or the header alone where no product overview is
 * registered. The cards are loaded lazily, and `Products` draws them once they are there.
 */
import { useState } from 'react';
import { useNavigator, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { useFeatureFlag } from 'sarvo_shared_core';
import { lazyWidget, SarvoPadding, spacing } from 'sarvo_ui';
import { Screens } from 'tiro_domain';
import { IProductOverview, type ProductCards } from '../../domain/IProductOverview.ts';
import { L10nTiroHome } from '../../l10n/L10nTiroHome.ts';
import { LoansPlaceholder } from './LoansPlaceholder.tsx';
import { MyLoansHeader } from './MyLoansHeader.tsx';

/** All products of the customer, one below the other. */
export function CustomerLoans() {
  const products = useSarvoCore().di.getIfRegistered(IProductOverview);
  // Held in state because a lazy component made anew at each render would be another type to
  // React, which would unmount it and load the cards again.
  const [LazyProducts] = useState(
    () =>
      products &&
      lazyWidget(async () => {
        const cards = await products.loadCards();
        return () => <Products {...cards} />;
      }),
  );
  return LazyProducts ? <LazyProducts /> : <MyLoansHeader />;
}

/**
 * Separate from `CustomerLoans` because `useHasHistory` is a hook that arrives with the loaded
 * cards: here it can be called at each render, in the same order.
 */
function Products({ useHasHistory, InstallmentsOverview, InstallmentsOverviewNew }: ProductCards) {
  const navigator = useNavigator();
  const { tiroMainEmptyLoansTitle, tiroMainNoLoansSubtitle } = useL10n(L10nTiroHome);
  const hasHistory = useHasHistory();
  const isNew = useFeatureFlag('us_77418_hide_old_loan_cards');
  const Overview = isNew ? InstallmentsOverviewNew : InstallmentsOverview;
  const openHistory = () => void navigator.pushTyped(Screens.ContractHistoryScreen);
  const placeholder = (
    <SarvoPadding value={spacing.m} left right bottom>
      <LoansPlaceholder
        picture="contract"
        title={tiroMainEmptyLoansTitle}
        subtitle={tiroMainNoLoansSubtitle}
      />
    </SarvoPadding>
  );
  // Without a history the header gets no handler.
  return (
    <>
      <MyLoansHeader onHistory={hasHistory ? openHistory : undefined} />
      <Overview direction="vertical" placeholder={placeholder} />
    </>
  );
}
