/*
 * Shows each kind of dialog in Storybook. A story supplies only a `show` function; `Opener` gets
 * the navigator from its context and passes it in. Where a dialog gives an answer, the story waits
 * for it and reports it in a toast, so that closing without an answer can be seen too.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useEffect } from 'react';
import { type SarvoNavigator, useNavigator } from 'sarvo_core';
import { PrimaryButton } from '../buttons/PrimaryButton.tsx';
import { SecondaryButton } from '../buttons/SecondaryButton.tsx';
import { SarvoText } from '../text/SarvoText.tsx';
import { showToast } from '../toast/showToast.tsx';
import { dialogWithProgressIndicator } from './dialogWithProgressIndicator.tsx';
import { showInfoOverlay } from './showInfoOverlay.tsx';
import { showNetworkIssueDialog } from './showNetworkIssueDialog.tsx';
import { showNotice } from './showNotice.ts';
import { showQuestion } from './showQuestion.tsx';
import { showSarvoOverlay } from './showSarvoOverlay.tsx';

interface OpenerProps {
  /**
   * May return a promise, a timer's id or nothing, as `Opener` drops the result.
   */
  readonly show: (navigator: SarvoNavigator) => unknown;
}

/** Opens its dialog at once, and again with the button. */
function Opener({ show }: OpenerProps) {
  const navigator = useNavigator();
  // `void` matters here, since React would take a returned value for a cleanup function. The
  // effect runs again when `show` changes, so its identity must stay the same between renders.
  useEffect(() => void show(navigator), [navigator, show]);
  return <PrimaryButton text="Mở" onPressed={() => void show(navigator)} />;
}

const meta = { title: 'Kit/Dialogs', component: Opener } satisfies Meta<typeof Opener>;
export default meta;
type Story = StoryObj<typeof meta>;

export const Choice: Story = {
  args: {
    show: async (navigator) => {
      // The promise gives whatever string `dialog.close` was called with, 'hủy' or 'tiếp tục'.
      // Closed with Back it gives `undefined`, and the toast says 'không có'.
      const answer = await showSarvoOverlay<string>(
        navigator,
        (dialog) => <PrimaryButton text="Hủy khoản vay" onPressed={() => dialog.close('hủy')} />,
        {
          title: 'Bạn có chắc chắn muốn hủy đề nghị vay này không?',
          body: <SarvoText.body2 textAlign="center">Những gì bạn đã nhập sẽ bị xóa.</SarvoText.body2>,
          secondaryButtonBuilder: (dialog) => (
            <SecondaryButton text="Tiếp tục đăng ký" onPressed={() => dialog.close('tiếp tục')} />
          ),
        },
      );
      showToast(`Trả lời: ${answer ?? 'không có'}`);
    },
  },
};

export const Question: Story = {
  args: {
    show: async (navigator) => {
      const isPaidLater = await showQuestion(navigator, {
        title: 'Bạn muốn hủy thanh toán này?',
        button: 'Tiếp tục thanh toán',
        otherButton: 'Hủy',
      });
      // `??` lets an answer of `false` through and replaces only a missing one; `||` would report
      // both as 'không có'.
      showToast(`Trả lời: ${isPaidLater ?? 'không có'}`);
    },
  },
};

export const Notice: Story = {
  args: {
    show: (navigator) =>
      showNotice(navigator, {
        title: 'Mã xác thực không đúng',
        text: 'Vui lòng kiểm tra lại tin nhắn mới nhất.',
        button: 'Đã hiểu',
      }),
  },
};

export const Offline: Story = {
  args: { show: (navigator) => showNetworkIssueDialog(navigator, () => showToast('Thử lại')) },
};

export const Information: Story = {
  args: {
    show: (navigator) =>
      showInfoOverlay(
        navigator,
        'Lãi suất trả chậm',
        'Lãi suất áp dụng cho số tiền chưa thanh toán sau ngày đến hạn.',
      ),
  },
};

/**
 * The dialog opens at once, and the function it returns goes to `setTimeout`, which closes it
 * after 5000 milliseconds. The customer cannot dismiss it, so without the timer it would stay.
 */
export const Progress: Story = {
  args: { show: (navigator) => setTimeout(dialogWithProgressIndicator(navigator), 5000) },
};
