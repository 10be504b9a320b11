import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import { ListItemRow } from 'sarvo_ui';
import { PullToRefresh } from './PullToRefresh';

const meta = { title: 'Screens/Pull to refresh', parameters: { layout: 'fullscreen' } } satisfies Meta;
export default meta;

export const List: StoryObj = {
  render: function List() {
    const [loads, setLoads] = useState(1);
    const [isLoading, setIsLoading] = useState(false);
    const refresh = () => {
      setIsLoading(true);
      setTimeout(() => {
        setLoads((count) => count + 1);
        setIsLoading(false);
      }, 1500);
    };
    return (
      <PullToRefresh enabled isLoading={isLoading} onRefresh={refresh}>
        <ScrollView tabIndex={0}>
          {Array.from({ length: 20 }, (_, index) => (
            <ListItemRow
              key={String(index)}
              title={`Giao dịch ${index + 1}`}
              value={`Lần tải ${loads}`}
              showArrow={false}
            />
          ))}
        </ScrollView>
      </PullToRefresh>
    );
  },
};
