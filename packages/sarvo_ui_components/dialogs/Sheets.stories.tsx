/*
 * Gallery stories that open a bottom sheet as soon as they are drawn. Each story's render calls
 * one shared hook with an opener; the hook opens the sheet and returns the button that stays on
 * the page to open it anew.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useEffect } from 'react';
import { View } from 'react-native';
import { useNavigator } from 'sarvo_core';
import { InputText, PrimaryButton, SarvoText, showSarvoBottomSheet, spacing } from 'sarvo_ui';

const meta = { title: 'Screens/Sheets' } satisfies Meta;
export default meta;

/**
 * The space at the end keeps the sentences apart when the text is repeated.
 */
const text = 'Phí trả nợ trước hạn được tính trên dư nợ gốc còn lại tại ngày bạn tất toán khoản vay. ';

/**
 * The opener must be the same function on each draw, as the two constants below are. One made
 * during render would run the effect again, and a closed sheet would come back.
 */
function useOpen(open: (navigator: ReturnType<typeof useNavigator>) => Promise<unknown>) {
  const navigator = useNavigator();
  useEffect(() => {
    // React draws a story twice while developing.
    if (!navigator.canPop()) void open(navigator);
  }, [navigator, open]);
  return <PrimaryButton text="Mở lại" onPressed={() => open(navigator)} />;
}

const openShort = (navigator: ReturnType<typeof useNavigator>) =>
  showSarvoBottomSheet(navigator, (sheet) => (
    <View style={{ gap: spacing.m, padding: spacing.m }}>
      <SarvoText.subtitle1>Phí trả nợ trước hạn</SarvoText.subtitle1>
      <SarvoText.body2>{text}</SarvoText.body2>
      <InputText label="Ghi chú" />
      <PrimaryButton text="Đã hiểu" onPressed={() => sheet.close()} />
    </View>
  ));

/**
 * Forty repeats make the content taller than the sheet can be, and no button in it closes it.
 */
const openLong = (navigator: ReturnType<typeof useNavigator>) =>
  showSarvoBottomSheet(navigator, () => (
    <View style={{ padding: spacing.m }}>
      <SarvoText.body2>{text.repeat(40)}</SarvoText.body2>
    </View>
  ));

export const Short: StoryObj = { render: () => useOpen(openShort) };
export const TallerThanTheScreen: StoryObj = { render: () => useOpen(openLong) };
