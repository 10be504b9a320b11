import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { View } from 'react-native';
import { SarvoIcon, spacing, useColorTheme } from 'sarvo_ui';
import { LabeledText } from '../labels/LabeledText.tsx';
import { SelectableContainerWithCheckbox } from './SelectableContainerWithCheckbox.tsx';
import { SelectableContainerWithoutCheckbox } from './SelectableContainerWithoutCheckbox.tsx';
import { SelectableContainerWithRadio } from './SelectableContainerWithRadio.tsx';

const meta = { title: 'Screens/Cards with controls' } satisfies Meta;
export default meta;

const card = {
  title: 'Bảo hiểm khoản vay dành cho cả gia đình',
  description: 'Trả thay bạn khi ốm đau, tai nạn hoặc mất việc, tối đa 12 kỳ liên tiếp.',
  leading: <SarvoIcon name="shield_checkmark_outline" size={32} />,
};

export const Cards: StoryObj = {
  render: function Cards() {
    const [isChecked, setIsChecked] = useState(true);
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

export const Figures: StoryObj = {
  render: function Figures() {
    const { info } = useColorTheme();
    const act = () => {};
    return (
      <View style={{ gap: spacing.m }}>
        <LabeledText isLarge height={86} label="Hạn mức khả dụng" value="12.500.000 ₫" onInfoTap={act} />
        <LabeledText isLarge isLoading height={86} label="Hạn mức khả dụng" valueAlign="left" />
        <View style={{ flexDirection: 'row', gap: spacing.s }}>
          {['Tổng dư nợ của thẻ tín dụng', 'Đến hạn'].map((label) => (
            <View key={label} style={{ flex: 1 }}>
              <LabeledText isLarge={false} height={56} label={label} value="05/02/2027" onInfoTap={act} />
            </View>
          ))}
        </View>
        <View style={{ padding: spacing.m, backgroundColor: info }}>
          <LabeledText isLarge isInverted height={86} label="Phải trả" value="1.250.000 ₫" onInfoTap={act} />
        </View>
      </View>
    );
  },
};
