/*
 * Shows the radios, check boxes and numeric keypad in Storybook. The first two stories hold their
 * choice in local state, so that they react to taps, and put controls without onChanged beside
 * them to show the fixed look. The keypad story has callbacks that do nothing.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { View } from 'react-native';
import { SarvoCheckbox, SarvoRadio } from 'sarvo_ui';
import { SecureNumericKeyboard } from '../keypad/SecureNumericKeyboard.tsx';
import { RadioButtonListTile } from './RadioButtonListTile.tsx';
import { SelectionControl } from './SelectionControl.tsx';

const meta = { title: 'Components/Inputs/Selection' } satisfies Meta;
export default meta;

/**
 * Long enough to run over several lines on a narrow screen, which shows how the box sits beside
 * wrapped text. It serves as the accessible name of the box too.
 */
const consent =
  'Tôi đồng ý cho Tarvel xử lý dữ liệu cá nhân của tôi theo Chính sách bảo vệ dữ liệu, và đã đọc Điều khoản sử dụng';

export const Radios: StoryObj = {
  // A named function with a capital, as React's lint rules want for a component that calls hooks.
  render: function Radios() {
    // Shared by the live radios and both tiles: a tap on the tile "m" also moves the SarvoRadio
    // pair to "m".
    const [sex, setSex] = useState('f');
    return (
      <View style={{ gap: 16 }}>
        <SarvoRadio value="f" groupValue={sex} label="Nữ" onChanged={setSex} />
        <SarvoRadio value="m" groupValue={sex} label="Nam" onChanged={setSex} />
        <SarvoRadio value="f" groupValue="f" label="Không đổi được" />
        <SarvoRadio value="m" groupValue="f" aria-label="Không đổi được" />
        <RadioButtonListTile value="f" groupValue={sex} title="Mới nhất trước" onChanged={setSex} />
        <RadioButtonListTile value="m" groupValue={sex} title="Phổ biến nhất" onChanged={setSex} dense />
      </View>
    );
  },
};

export const Checkboxes: StoryObj = {
  render: function Checkboxes() {
    // Drives the first box alone; the two below have a constant value, one ticked and one not.
    const [agrees, setAgrees] = useState(false);
    return (
      <>
        <SelectionControl
          text={consent}
          checkbox={<SarvoCheckbox value={agrees} onChanged={setAgrees} aria-label={consent} />}
        />
        <SelectionControl text="Bắt buộc" checkbox={<SarvoCheckbox value aria-label="Bắt buộc" />} />
        <SelectionControl text="Không có" checkbox={<SarvoCheckbox value={false} aria-label="Không có" />} />
      </>
    );
  },
};

export const Keypad: StoryObj = {
  render: () => <SecureNumericKeyboard onNumber={() => {}} onBackspace={() => {}} />,
};
