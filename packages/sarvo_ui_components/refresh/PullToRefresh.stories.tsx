/*
 * Shows the pull gesture twice with made-up transactions: around a bare ScrollView, and through
 * StickyFooterShadow with a button below. Both stories get their rows and loading state from one
 * hook, which plays a load with a timer.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { FooterButton, ListItemRow } from 'sarvo_ui';
import { StickyFooterShadow } from '../scaffold/StickyFooterShadow.tsx';
import { PullToRefresh } from './PullToRefresh';

const meta = { title: 'Screens/Pull to refresh', parameters: { layout: 'fullscreen' } } satisfies Meta;
export default meta;

function useTransactions() {
  const [loads, setLoads] = useState(1);
  const [isLoading, setIsLoading] = useState(false);
  const onRefresh = () => {
    setIsLoading(true);
    // After 1.5 seconds the count goes up, from 1 to 2 the first time, and the value in the rows
    // shows that new data came.
    setTimeout(() => {
      setLoads((count) => count + 1);
      setIsLoading(false);
    }, 1500);
  };
  const rows = Array.from({ length: 20 }, (_, index) => (
    <ListItemRow
      key={String(index)}
      title={`Giao dịch ${index + 1}`}
      value={`Lần tải ${loads}`}
      showArrow={false}
    />
  ));
  return { isLoading, onRefresh, rows };
}

export const List: StoryObj = {
  render: function List() {
    // The rest holds isLoading and onRefresh; enabled is not among them and is set on its own.
    const { rows, ...refresh } = useTransactions();
    return (
      <PullToRefresh enabled {...refresh}>
        <ScrollView tabIndex={0}>{rows}</ScrollView>
      </PullToRefresh>
    );
  },
};

export const AboveFooter: StoryObj = {
  render: function AboveFooter() {
    const { rows, ...refresh } = useTransactions();
    const footer = <FooterButton text="Thanh toán" />;
    return <StickyFooterShadow refresh={refresh} content={rows} footer={footer} />;
  },
};
