/*
 * Shows one menu with the kinds of entry MenuListView tells apart: a plain row, a grey heading
 * band, a group that unfolds and a row without an action. The first entry has an empty title, so
 * it draws only what stands below it.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { SarvoIcon } from 'sarvo_ui';
import { MenuListView } from './MenuListView.tsx';

const meta = { title: 'Screens/Menu' } satisfies Meta;
export default meta;

/**
 * Lets rows have an onTap without anything happening.
 */
const act = () => {};

export const Menu: StoryObj = {
  render: () => (
    <MenuListView
      scrollable={false}
      items={[
        { title: '', sectionTitleBelow: 'Tài khoản' },
        { title: 'Thông tin cá nhân', icon: <SarvoIcon name="account_outline" />, onTap: act },
        {
          title: 'Ngôn ngữ và cách nhận thông báo từ chúng tôi',
          icon: <SarvoIcon name="earth_outline" />,
          onTap: act,
          sectionDividerBelow: true,
          sectionTitleBelow: 'Trợ giúp',
        },
        { title: 'Câu hỏi thường gặp', isHeader: true },
        {
          title: 'Khoản vay',
          subItems: [
            { title: 'Trả nợ trước hạn', onTap: act },
            { title: 'Thay đổi ngày thanh toán', onTap: act },
          ],
        },
        { title: 'Chưa dùng được' },
      ]}
    />
  ),
};
