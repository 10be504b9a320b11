/*
 * Shows chips, badges and tabs in Storybook. Where something can be selected, the story keeps the
 * selection in `useState`, passes it down as a prop and takes changes through a callback. Both
 * stories with chips to tap use the same labels.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { View } from 'react-native';
import { argb } from '../../themes/colors.ts';
import { spacing } from '../../themes/layout.ts';
import { SimpleBadge } from '../badges/SimpleBadge.tsx';
import { SarvoIcon } from '../icons/SarvoIcon.tsx';
import { Tabs } from '../tabs/Tabs.tsx';
import { SarvoText } from '../text/SarvoText.tsx';
import { SarvoFilterChip } from './SarvoFilterChip.tsx';
import { SelectableChip } from './SelectableChip.tsx';
import { SimpleChip } from './SimpleChip.tsx';

const meta = { title: 'Kit/Chips, badges and tabs' } satisfies Meta;
export default meta;

const rows = { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.s } as const;
/**
 * Each label also serves as the React key and, in `Ticked`, as the stored value, so no two may be
 * alike.
 */
const filters = ['30 ngày qua', '10 ngày qua', 'Chọn khoảng thời gian'];

/**
 * One index is stored, so a new choice replaces the old one: a tap on the third chip turns 0 into
 * 2, and the first chip is then drawn unselected.
 */
export const Chosen: StoryObj = {
  render: function Chosen() {
    const [chosen, setChosen] = useState(0);
    return (
      <View style={rows}>
        {filters.map((label, index) => (
          <SelectableChip
            key={label}
            label={label}
            isSelected={index === chosen}
            onTap={() => setChosen(index)}
            leading={index === 2 && <SarvoIcon name="calendar_outline" size={16} />}
          />
        ))}
      </View>
    );
  },
};

/**
 * Any number of chips may be on, even none. From the first label alone, ticking the second stores
 * both, and unticking the first then leaves only the second.
 */
export const Ticked: StoryObj = {
  render: function Ticked() {
    const [ticked, setTicked] = useState<readonly string[]>(filters.slice(0, 1));
    return (
      <View style={rows}>
        {filters.map((label) => (
          <SarvoFilterChip
            key={label}
            label={label}
            isSelected={ticked.includes(label)}
            onSelected={(isOn) =>
              setTicked(isOn ? [...ticked, label] : ticked.filter((other) => other !== label))
            }
          />
        ))}
      </View>
    );
  },
};

/**
 * Stacked Vietnamese marks and Devanagari reach further up and down than plain Latin letters, so a
 * label cut off at its edges would show here.
 */
export const Status: StoryObj = {
  render: () => (
    <View style={rows}>
      <SimpleChip
        label="Đang hoạt động"
        theme={{ textColor: argb(0xff14810a), backgroundColor: argb(0xffd1efe3) }}
      />
      <SimpleChip
        label="Quá hạn ẾỆỘ"
        theme={{ textColor: argb(0xffbd0811), backgroundColor: argb(0xfffff2f3) }}
      />
      <SimpleChip
        label="सक्रिय किया जा रहा है"
        theme={{ textColor: argb(0xffa94800), backgroundColor: argb(0xfffff3e0) }}
      />
      <SimpleBadge text="Mới" />
      <SimpleBadge text="3" />
    </View>
  ),
};

/**
 * The text below reads the same index as the strip, so it shows which tab `onChanged` reported.
 */
export const TabStrip: StoryObj = {
  render: function TabStrip() {
    const [index, setIndex] = useState(0);
    const tabs = [{ title: 'Chưa thanh toán' }, { title: 'Đã thanh toán' }];
    return (
      <>
        <Tabs tabs={tabs} selectedIndex={index} onChanged={setIndex} />
        <SarvoText.body2 style={{ padding: spacing.m }}>{tabs[index]?.title}</SarvoText.body2>
      </>
    );
  },
};
