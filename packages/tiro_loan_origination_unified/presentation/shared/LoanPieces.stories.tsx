import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { View } from 'react-native';
import { SarvoIcon, SarvoText, TertiaryButton } from 'sarvo_ui';
import { DisclaimerWidget } from 'tiro_loan_shared/forms';
import { FallbackVas } from './FallbackVas.tsx';
import { NonSelectableContainerLarge } from './NonSelectableContainerLarge.tsx';
import { ShimmerContainer } from './ShimmerContainer.tsx';

const meta = { title: 'Loan application/Pieces' } satisfies Meta;
export default meta;

export const Pieces: StoryObj = {
  tags: ['low-contrast'],
  render: () => (
    <View>
      <NonSelectableContainerLarge
        icon={<SarvoIcon name="information_circle_outline" />}
        content={<SarvoText.body2>Mang theo căn cước công dân đến cửa hàng.</SarvoText.body2>}
        button={<TertiaryButton text="Xem bản đồ" onPressed={() => {}} />}
      />
      <View style={{ width: 72, height: 72 }}>
        <ShimmerContainer />
      </View>
      <DisclaimerWidget text="Điều khoản miễn trách" />
    </View>
  ),
};

export const SmallerService: StoryObj = {
  render: () => (
    <FallbackVas
      name="Gói Bảo vệ sức khỏe"
      description="Bảo vệ bạn trước những nỗi lo về sức khỏe."
      picture={<SarvoIcon name="information_circle_outline" />}
      amount={25_000}
      monthlyInstalment={1_760_000}
      onShowDetails={async () => false}
    />
  ),
};
