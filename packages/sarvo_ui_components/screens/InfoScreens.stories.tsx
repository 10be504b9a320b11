/*
 * Shows the information screens and the smaller pieces for progress and empty states in Storybook,
 * with fixed sample texts in Vietnamese. The stories load nothing and differ in which props they
 * leave out, so they also show what the components do by default. Their handlers share one
 * function that does nothing, except in `Update`, whose button runs the real `openStorePage`.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { View } from 'react-native';
import {
  IconedInfoListItem,
  MainHeading,
  SarvoIcon,
  SarvoShimmer,
  SarvoText,
  SectionDivider,
  SectionHeading,
  spacing,
} from 'sarvo_ui';
import { CircleWithText } from '../progress/CircleWithText.tsx';
import { EmptyStateRow } from '../progress/EmptyStateRow.tsx';
import { LoadingVelmora } from '../progress/LoadingVelmora.tsx';
import { Mascot } from '../progress/Mascot.tsx';
import { Placeholder } from '../progress/Placeholder.tsx';
import { ProgressContainer } from '../progress/ProgressContainer.tsx';
import { RetryWidget } from '../progress/RetryWidget.tsx';
import { SearchFailed } from '../progress/SearchFailed.tsx';
import { SarvoScaffold } from '../scaffold/SarvoScaffold.tsx';
import { AppForceUpdateScreen } from './AppForceUpdateScreen.tsx';
import { InfoScreen } from './InfoScreen.tsx';
import { WaitingScreen } from './WaitingScreen.tsx';

/**
 * `satisfies` checks the shape without widening the type. The full-screen layout holds for each
 * story that sets no other.
 */
const meta = { title: 'Screens/Information', parameters: { layout: 'fullscreen' } } satisfies Meta;
export default meta;

/**
 * Has to be passed even though it does nothing: without a handler the primary button would be
 * disabled.
 */
const act = () => {};

/**
 * `leading` is left at `none`, so the two buttons are the ways on that the story offers.
 */
export const Result: StoryObj = {
  render: () => (
    <InfoScreen
      appBarTitle="Đổi số điện thoại"
      image="star5"
      title="Số điện thoại của bạn đã được thay đổi"
      subtitle="Từ bây giờ bạn đăng nhập bằng số 0912 345 678."
      primaryButtonText="Đến Trang chủ"
      onPrimaryButtonPressed={act}
      secondaryButtonText="Xem thông tin cá nhân"
      onSecondaryButtonPressed={act}
    />
  ),
};

/**
 * No button text, hence no footer.
 */
export const DeadEnd: StoryObj = {
  render: () => <InfoScreen appBarTitle="Thanh toán" image="paymentOptionError" title="Thẻ đã bị khóa" />,
};

/**
 * Gives neither `title` nor `image`: the heading comes with the children, which `InfoBody` draws
 * in the same scrollable content.
 */
export const Introduction: StoryObj = {
  render: () => (
    <InfoScreen
      appBarTitle="Giới thiệu"
      leading="goBack"
      primaryButtonText="Tiếp tục"
      onPrimaryButtonPressed={act}
    >
      <MainHeading
        title="Thanh toán bằng mã QR"
        subtitle="Quét mã của cửa hàng và trả trong vài giây."
        image={<Mascot pose="idle" size={96} />}
      />
      <SectionDivider />
      <SectionHeading title="Cách sử dụng" />
      <IconedInfoListItem
        icon={<SarvoIcon name="qr_code_outline" />}
        title="Quét mã"
        subtitle="Đưa mã vào giữa khung hình."
      />
    </InfoScreen>
  ),
};

/**
 * `WaitingScreen` is a body alone, so the story brings the scaffold. Leave out `onButtonPressed`
 * to see the room kept for a button that is still invisible.
 */
export const Waiting: StoryObj = {
  render: () => (
    <SarvoScaffold
      body={
        <WaitingScreen
          title="Chúng tôi đang xử lý hồ sơ của bạn"
          message="Việc này có thể mất vài phút. Bạn có thể đóng ứng dụng, chúng tôi sẽ báo khi xong."
          buttonText="Đến Trang chủ"
          onButtonPressed={act}
        />
      }
    />
  ),
};

/**
 * The ids are not read until the button is pressed, so they have no effect on what is drawn.
 */
export const Update: StoryObj = {
  render: () => <AppForceUpdateScreen arguments={{ appStoreId: '1', googlePlayId: 'tiro' }} />,
};

/**
 * Sixty repeats make about a thousand characters, enough to run over many lines.
 */
const content = (
  <SarvoText.body2 style={{ padding: spacing.m }}>{'Nội dung đã tải. '.repeat(60)}</SarvoText.body2>
);

export const Failed: StoryObj = { render: () => <RetryWidget onRetry={act} /> };

/**
 * The two flags together stand for content that is already there while it is loaded anew.
 */
export const LoadingAgain: StoryObj = {
  // What is veiled is not there to be read.
  tags: ['low-contrast'],
  render: () => (
    <ProgressContainer isLoading keepContentVisible>
      {content}
    </ProgressContainer>
  ),
};

/**
 * Replaces the full-screen layout of `meta`, as these are pieces and not screens. The white box
 * gives the shimmer a size, since an empty view has no height of its own.
 */
export const Pieces: StoryObj = {
  parameters: { layout: 'padded' },
  render: () => (
    <View style={{ gap: spacing.m }}>
      <SearchFailed />
      <EmptyStateRow />
      <Placeholder
        image={<Mascot pose="idle" size={80} />}
        title="Chưa có ưu đãi nào"
        text="Hãy quay lại sau để xem các ưu đãi mới."
      />
      <SarvoShimmer isLoading>
        <View style={{ height: 80, borderRadius: 8, backgroundColor: 'white' }} />
      </SarvoShimmer>
      <View style={{ flexDirection: 'row' }}>
        <CircleWithText text="3" />
        <CircleWithText text="12" />
      </View>
      <LoadingVelmora />
    </View>
  ),
};
