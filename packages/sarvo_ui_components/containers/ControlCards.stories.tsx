/*
 * One story that stacks the cards with a check box, with radio buttons and without a control, all
 * with the same texts. The cards get their state from outside, so the story holds it and passes
 * the setters as their `onChanged`.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { View } from 'react-native';
import { SarvoIcon, spacing } from 'sarvo_ui';
import { SelectableContainerWithCheckbox } from './SelectableContainerWithCheckbox.tsx';
import { SelectableContainerWithoutCheckbox } from './SelectableContainerWithoutCheckbox.tsx';
import { SelectableContainerWithRadio } from './SelectableContainerWithRadio.tsx';

const meta = { title: 'Screens/Cards with controls' } satisfies Meta;
export default meta;

/**
 * Spread into each card, which then adds its own subtitle and state.
 */
const card = {
  title: 'Bảo hiểm khoản vay dành cho cả gia đình',
  description: 'Trả thay bạn khi ốm đau, tai nạn hoặc mất việc, tối đa 12 kỳ liên tiếp.',
  leading: <SarvoIcon name="shield_checkmark_outline" size={32} />,
};

/**
 * `render` is a named function with a capital so that the lint rules for hooks accept `useState`
 * in it.
 */
export const Cards: StoryObj = {
  render: function Cards() {
    const [isChecked, setIsChecked] = useState(true);
    // One state for both radio cards: each gets it as `groupValue` next to its own `value`, and it
    // starts out equal to that of the first.
    const [chosen, setChosen] = useState('bank');
    return (
      <View style={{ gap: spacing.s }}>
        <SelectableContainerWithCheckbox
          {...card}
          subtitle="35.000 ₫ mỗi tháng"
          isChecked={isChecked}
          onChanged={setIsChecked}
          onButtonPressed={() => {}}
        />
        {['bank', 'store'].map((value) => (
          <SelectableContainerWithRadio
            key={value}
            {...card}
            subtitle={value === 'bank' ? 'Khuyên dùng' : ''}
            value={value}
            groupValue={chosen}
            onChanged={setChosen}
          />
        ))}
        <SelectableContainerWithoutCheckbox {...card} subtitle="Đã gồm trong khoản vay" />
      </View>
    );
  },
};
