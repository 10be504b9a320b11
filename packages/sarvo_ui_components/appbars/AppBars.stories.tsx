/*
 * Shows the app bars with the leading parts, backgrounds and search field they can have, and one
 * that collapses while its page scrolls. The first story stacks the fixed bars on a grey ground;
 * the second needs a page long enough to scroll.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { View } from 'react-native';
import { SarvoText, spacing, useColorTheme } from 'sarvo_ui';
import { SearchBar } from '../inputs/search/SearchBar.tsx';
import { QRBackground } from './QRBackground.tsx';
import { SarvoAppBar } from './SarvoAppBar.tsx';
import { SarvoFlexibleAppBar } from './SarvoFlexibleAppBar.tsx';

const meta = { title: 'Screens/App bars', parameters: { layout: 'fullscreen' } } satisfies Meta;
export default meta;

/**
 * Stands in for every handler, so the controls can be tapped without leaving the story.
 */
const act = () => {};

export const Kinds: StoryObj = {
  // The hook below needs a component around it, and the capital letter marks this function as one.
  render: function Kinds() {
    // `AppBarLeading` turns its icon white only on the theme's exact `info`, so the colour is
    // taken from the theme.
    const { info } = useColorTheme();
    return (
      <View style={{ gap: spacing.m, paddingBottom: spacing.m, backgroundColor: '#EDEDED' }}>
        <SarvoAppBar title="Màn hình đầu tiên không có nút quay lại" />
        <SarvoAppBar title="Chi tiết khoản vay" onGoBack={act} />
        <SarvoAppBar title="Chọn ngày" leading="close" onClose={act} />
        <SarvoAppBar leading="logo" />
        <SarvoAppBar title="Trên nền xanh" leading="close" backgroundColor={info} />
        <SarvoAppBar
          onGoBack={act}
          title="Tìm cửa hàng"
          searchBar={<SearchBar onSearch={act} onClear={act} hintText="Tìm cửa hàng" />}
        />
        <QRBackground height={56} />
      </View>
    );
  },
};

/**
 * The builder is given how far the bar has shrunk: at 85 it still shows the amount, above 85 the
 * instalments left. Thirty rows give it something to scroll.
 */
export const Collapsing: StoryObj = {
  render: () => (
    <SarvoFlexibleAppBar
      title="Pellor Card"
      builder={(shrinkOffset) => (
        <SarvoText.header5>{shrinkOffset > 85 ? 'Còn 2 kỳ' : '12.500.000 ₫'}</SarvoText.header5>
      )}
    >
      {Array.from({ length: 30 }, (_, index) => (
        <SarvoText.body2 key={String(index)} style={{ padding: spacing.m }}>
          Giao dịch {index + 1}
        </SarvoText.body2>
      ))}
    </SarvoFlexibleAppBar>
  ),
};
