/*
 * Shows `SarvoScaffold` in three arrangements: a footer that stays, an app bar with tabs and a
 * menu, and a docked button over a bottom bar. The stories share `Rows` as filler and `act` for
 * presses that need no result. Only the tabs keep state; everything else is fixed.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import {
  Alert,
  FooterButton,
  ListItemRow,
  SarvoIconButton,
  SarvoText,
  spacing,
  Tabs,
  useColorTheme,
} from 'sarvo_ui';
import { SarvoAppBar } from '../appbars/SarvoAppBar.tsx';
import { SarvoScaffold } from './SarvoScaffold.tsx';
import { StickyFooterShadow } from './StickyFooterShadow.tsx';

const meta = { title: 'Screens/Scaffold', parameters: { layout: 'fullscreen' } } satisfies Meta;
export default meta;

const act = () => {};

/**
 * Returns a bare array, so each row needs its key. Rows never change order, which makes the index
 * good enough. Titles count from 1: a `count` of 12 ends with 12.
 */
function Rows({ count }: { readonly count: number }) {
  return Array.from({ length: count }, (_, index) => (
    <ListItemRow
      key={String(index)}
      title={`Kỳ trả góp thứ ${index + 1}`}
      subtitle="Đến hạn 05/02/2027"
      value="1.250.000 ₫"
      showArrow
      onTap={act}
    />
  ));
}

/**
 * Twelve rows are meant to outgrow the window, as the footer's shadow shows only while the content
 * is scrolled between its two ends.
 */
export const StickyFooter: StoryObj = {
  render: () => (
    <SarvoScaffold
      appBar={<SarvoAppBar title="Các kỳ trả góp" onGoBack={act} />}
      body={
        <StickyFooterShadow
          content={<Rows count={12} />}
          footer={<FooterButton text="Thanh toán" onPressed={act} />}
        />
      }
    />
  ),
};

const more = [
  { title: 'Mở trong trình duyệt', onTap: act },
  { title: 'Sao chép liên kết', onTap: act },
  { title: 'Chia sẻ', onTap: act },
];

export const TabsAndMenu: StoryObj = {
  // A named function with a capital letter, because it calls hooks like a component.
  render: function TabsAndMenu() {
    // Passes through the app bar and the body alike: `Tabs` sets it, and the list then has 10 rows
    // for index 0 or 2 for the other.
    const [tab, setTab] = useState(0);
    return (
      <SarvoScaffold
        appBar={
          <SarvoAppBar
            title="Ưu đãi dành cho khách hàng thân thiết"
            leading="close"
            onClose={act}
            actions={[<SarvoIconButton key="edit" icon="pencil_outline" label="Chỉnh sửa" onPressed={act} />]}
            moreActionsMenuItems={more}
            bottom={
              <Tabs
                tabs={[{ title: 'Chưa trả' }, { title: 'Đã trả' }]}
                selectedIndex={tab}
                onChanged={setTab}
              />
            }
            bottomHeight={50}
          />
        }
        body={
          <ScrollView tabIndex={0}>
            <Rows count={tab === 0 ? 10 : 2} />
          </ScrollView>
        }
      />
    );
  },
};

/**
 * The alert here is part of the body and shows whatever the connection is; the scaffold adds its
 * own above it when the device really is offline. The round button is 56 high and its middle lies
 * on the bottom bar's upper edge, so 28 stand above the bar and 28 over it.
 */
export const Offline: StoryObj = {
  render: function Offline() {
    const { backgroundGrey, info } = useColorTheme();
    return (
      <SarvoScaffold
        backgroundColor={backgroundGrey}
        appBar={<SarvoAppBar leading="logo" title="Xin chào" />}
        body={
          <>
            <Alert type="error" text="Không có kết nối mạng" hasPadding allCornersRounded />
            <SarvoText.body2 style={{ padding: spacing.m }}>Nội dung của màn hình</SarvoText.body2>
          </>
        }
        floatingActionButton={
          <View style={{ width: 56, height: 56, borderRadius: 28, backgroundColor: info }} />
        }
        floatingActionButtonLocation="centerDocked"
        bottomNavigationBar={<View style={{ height: 56, backgroundColor: 'white' }} />}
      />
    );
  },
};
