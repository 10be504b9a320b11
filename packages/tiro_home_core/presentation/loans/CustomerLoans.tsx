import { useBloc } from 'sarvo_bloc';
import { useNavigator, useSarvoCore } from 'sarvo_core';
import { useFeatureFlag } from 'sarvo_shared_core';
import { IProductOverview } from '../../domain/IProductOverview.ts';
import { MenuScreens } from '../../domain/screens.ts';
import { useLoaded } from '../useLoaded.ts';
import { MyLoansHeader } from './MyLoansHeader.tsx';

/** All products of the customer, one below the other. */
export function CustomerLoans() {
  const products = useSarvoCore().di.getIfRegistered(IProductOverview);
  return products ? <Products products={products} /> : <MyLoansHeader />;
}

function Products({ products }: { readonly products: IProductOverview }) {
  const navigator = useNavigator();
  const hasHistory = useBloc(products.bloc, ({ finishedCards }) => finishedCards.length > 0);
  const isNew = useFeatureFlag('us_77418_hide_old_loan_cards');
  const cards = useLoaded(() => products.loadCards());
  const Overview = isNew ? cards?.InstallmentsOverviewNew : cards?.InstallmentsOverview;
  const openHistory = () => void navigator.pushTyped(MenuScreens.ContractHistoryScreen);
  return (
    <>
      <MyLoansHeader onHistory={hasHistory ? openHistory : undefined} />
      {Overview && <Overview direction="vertical" />}
    </>
  );
}
