/*
 * Shows the kit's buttons by themselves and inside the layouts that arrange them, so that their
 * states and widths can be compared. The stories keep no state, and their buttons share one
 * handler and one long label.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { View } from 'react-native';
import { spacing } from '../../themes/layout.ts';
import { HorizontalButtonsLayout } from './HorizontalButtonsLayout.tsx';
import { LinkButton } from './LinkButton.tsx';
import { PrimaryButton } from './PrimaryButton.tsx';
import { SecondaryButton } from './SecondaryButton.tsx';
import { SmallButton } from './SmallButton.tsx';
import { TertiaryButton } from './TertiaryButton.tsx';
import { VerticalButtonsLayout } from './VerticalButtonsLayout.tsx';

const meta = { title: 'Kit/Buttons' } satisfies Meta;
export default meta;

/**
 * Does nothing when called, but has to be passed: the stories leave `onPressed` out to show a
 * button that can't be used.
 */
const onPressed = () => {};
/**
 * Too long for one line on a phone, to show what a button does with such a label.
 */
const long = 'Tiếp tục với khoản vay tiền mặt đã được phê duyệt trước của bạn';

export const Filled: StoryObj = {
  // Both components take the same props, so one list of states serves them: usable, without a
  // handler, loading, and with a long label. The index can be the key because the list never
  // changes.
  render: () => (
    <View style={{ gap: spacing.s }}>
      {[PrimaryButton, SecondaryButton].map((Button, index) => (
        <View key={String(index)} style={{ gap: spacing.s }}>
          <Button text="Tiếp tục" onPressed={onPressed} />
          <Button text="Không dùng được" />
          <Button text="Đang tải" onPressed={onPressed} isLoading />
          <Button text={long} onPressed={onPressed} />
        </View>
      ))}
    </View>
  ),
};

export const Flat: StoryObj = {
  // `flex-start` leaves each button its own width. Without it the column would stretch them all
  // from side to side.
  render: () => (
    <View style={{ gap: spacing.s, alignItems: 'flex-start' }}>
      <TertiaryButton text="Chỉnh sửa" onPressed={onPressed} />
      <TertiaryButton text="Chỉnh sửa" onPressed={onPressed} icon="pencil_outline" />
      <TertiaryButton text="Chỉnh sửa" onPressed={onPressed} isLoading />
      <TertiaryButton text="Không dùng được" icon="pencil_outline" />
      <TertiaryButton text={long} onPressed={onPressed} icon="pencil_outline" />
      <LinkButton text="Điều khoản và điều kiện" onPressed={onPressed} />
      <SmallButton text="Thanh toán" onPressed={onPressed} />
    </View>
  ),
};

export const SideBySide: StoryObj = {
  // The second layout has no `secondaryButton`, which shows how `widePadding` looks around a
  // single button.
  render: () => (
    <>
      <HorizontalButtonsLayout
        primaryButton={<PrimaryButton text="Đồng ý" onPressed={onPressed} />}
        secondaryButton={<SecondaryButton text="Để sau" onPressed={onPressed} />}
      />
      <HorizontalButtonsLayout
        widePadding
        primaryButton={<PrimaryButton text="Đồng ý" onPressed={onPressed} />}
      />
    </>
  ),
};

export const Stacked: StoryObj = {
  // Fills four places of the layout at once. Only some need filling: `FooterButton` passes the
  // same layout nothing but a `primaryButton`.
  render: () => (
    <VerticalButtonsLayout
      primaryButton={<PrimaryButton text="Đồng ý" onPressed={onPressed} />}
      secondaryButton={<SecondaryButton text="Để sau" onPressed={onPressed} />}
      tertiaryButton={<TertiaryButton text="Gọi tổng đài" icon="call_outline" onPressed={onPressed} />}
      linkButton={<LinkButton text="Tìm hiểu thêm" onPressed={onPressed} />}
    />
  ),
};
