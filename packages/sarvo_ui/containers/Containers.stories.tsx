/*
 * Storybook stories for the containers: cards to choose from, a radio group, and boxes that only
 * show something. The first two keep the choice in local state, so that they answer to taps as
 * they would on a screen. Long and short texts stand side by side to show how each container wraps
 * them.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { View } from 'react-native';
import { spacing } from '../themes/layout.ts';
import { TertiaryButton } from '../widgets/buttons/TertiaryButton.tsx';
import { SarvoIcon } from '../widgets/icons/SarvoIcon.tsx';
import { SarvoText } from '../widgets/text/SarvoText.tsx';
import { ContainerWithTextIcon } from './ContainerWithTextIcon.tsx';
import { DashedContainer } from './DashedContainer.tsx';
import { NonSelectableInfoBlockLarge } from './NonSelectableInfoBlockLarge.tsx';
import { SectionDivider } from './SectionDivider.tsx';
import { SelectableContainer } from './SelectableContainer.tsx';
import { ShadowContainer } from './ShadowContainer.tsx';
import { SingleSelectableContainer } from './SingleSelectableContainer.tsx';
import { SupplementalInfoVariant } from './SupplementalInfoVariant.tsx';

/**
 * `satisfies` checks the object against `Meta` but keeps its own narrower type.
 */
const meta = { title: 'Kit/Containers' } satisfies Meta;
export default meta;

/**
 * The button in the last story needs a handler, but has nowhere to lead.
 */
const act = () => {};
/**
 * Takes more than one line in a narrow card. As the only text of a `SelectableContainer` it is cut
 * after two lines, as a subtitle it is not.
 */
const long = 'Thanh toán toàn bộ dư nợ và phí phát sinh đến ngày hôm nay cho khoản vay tiền mặt của bạn';

export const Choices: StoryObj = {
  // A named function with a capital, because React's lint rules accept hooks only in what looks
  // like a component.
  render: function Choices() {
    const [chosen, setChosen] = useState(0);
    // Spread into a card, this ties it to the shared state, so each card needs a number of its
    // own. After a tap on the third, `chosen` is 2 and the others are no longer selected. The card
    // with the check box works alike: choosing another one clears it, tapping it again does not.
    // The last card is outside of this, being selected and disabled at once.
    const choice = (value: number) => ({ isSelected: chosen === value, onTap: () => setChosen(value) });
    return (
      <View style={{ gap: spacing.s }}>
        <SelectableContainer title="Chỉ tiêu đề" {...choice(0)} />
        <SelectableContainer title={long} {...choice(1)} />
        <SelectableContainer
          title="Trả hết"
          subtitle={long}
          leading={<SarvoIcon name="cash_outline" size={32} />}
          {...choice(2)}
        />
        <SelectableContainer
          title="Thêm bảo hiểm"
          subtitle="35.000 ₫ mỗi tháng"
          checkboxValue={chosen === 3}
          {...choice(3)}
        />
        <SelectableContainer title="Không chọn được" isSelected isDisabled checkboxValue />
      </View>
    );
  },
};

export const Group: StoryObj = {
  render: function Group() {
    const [chosen, setChosen] = useState('vi');
    // Kept apart from `chosen`, since the months form a group of their own inside the card 'plan':
    // picking 6 sets this value and leaves the outer one alone.
    const [plan, setPlan] = useState(3);
    // One value and one setter for all the outer cards make them a group. Their `value` must
    // differ, or two would be chosen together.
    const group = { groupValue: chosen, onChanged: setChosen };
    return (
      <View role="radiogroup" aria-label="Ngôn ngữ" style={{ gap: spacing.s }}>
        <SingleSelectableContainer title="Tiếng Việt" value="vi" showRadio={false} {...group} />
        <SingleSelectableContainer title="English" subtitle={long} value="en" showRadio {...group} />
        <SingleSelectableContainer
          title="Trả góp"
          value="plan"
          showRadio
          {...group}
          extendVariant={[3, 6].map((months) => (
            <SupplementalInfoVariant
              key={months}
              title={`${months} tháng`}
              text="Lãi suất 0 %"
              value={months}
              groupValue={plan}
              onChanged={setPlan}
            />
          ))}
        />
        <SingleSelectableContainer title="Không chọn được" value="no" showRadio isDisabled {...group} />
      </View>
    );
  },
};

export const Boxes: StoryObj = {
  render: () => (
    <View style={{ gap: spacing.m }}>
      <ContainerWithTextIcon
        icon="information_circle_outline"
        iconColor="#05609E"
        backgroundColor="#E5F3FB"
        text={long}
      />
      <DashedContainer>
        <SarvoText.body2 style={{ padding: spacing.xl }}>Ảnh mặt trước</SarvoText.body2>
      </DashedContainer>
      <ShadowContainer>
        <SarvoText.body2 style={{ padding: spacing.m }}>Tóm tắt</SarvoText.body2>
      </ShadowContainer>
      <SectionDivider />
      <NonSelectableInfoBlockLarge
        image={<SarvoIcon name="help_circle_outline" size={48} />}
        title="Cần trợ giúp?"
        subtitle="Chúng tôi luôn sẵn sàng"
        description={long}
        action={<TertiaryButton text="Đến trung tâm trợ giúp" onPressed={act} />}
      />
    </View>
  ),
};
