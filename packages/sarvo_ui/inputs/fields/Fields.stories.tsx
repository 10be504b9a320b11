/*
 * Shows the kinds of fields side by side in Storybook, each story in the states worth comparing.
 * Where a choice or a typed text must stay visible, the story plays the owner: it keeps the value
 * in its own state and hands it back to the field. The others pass fixed values and need no state.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { View } from 'react-native';
import { useColorTheme } from '../../themes/ColorTheme.tsx';
import { SarvoIcon } from '../../widgets/icons/SarvoIcon.tsx';
import { WrapGrid } from '../../widgets/padding/WrapGrid.tsx';
import { SarvoText } from '../../widgets/text/SarvoText.tsx';
import { InputDropdown } from '../dropdown/InputDropdown.tsx';
import { FormState, SarvoForm } from '../forms/FormState.tsx';
import { InputField } from './InputField.tsx';
import { InputTextArea } from './InputTextArea.tsx';
import { OptionItem } from './OptionItem.tsx';
import { SecureInputText } from './SecureInputText.tsx';

const meta = { title: 'Kit/Inputs/Fields' } satisfies Meta;
export default meta;

const jobs = [
  'Nhân viên văn phòng',
  'Công nhân',
  'Giáo viên',
  'Kỹ sư',
  'Bác sĩ',
  'Lái xe',
  'Nội trợ',
  'Nghề khác',
];

/**
 * The form is made once and kept in state, so drawing again after a typed letter does not replace
 * it. Submitting the field validates the whole form; the validator's text is the error, and
 * `undefined` means that there is none.
 */
export const Password: StoryObj = {
  render: function Password() {
    const [form] = useState(() => new FormState());
    const [password, setPassword] = useState('');
    return (
      <SarvoForm form={form}>
        <SecureInputText
          label="Mật khẩu"
          testID="password"
          autofillHint="newPassword"
          initialValue={password}
          onChanged={setPassword}
          validator={(text) => (text.length < 8 ? 'Mật khẩu cần ít nhất 8 ký tự' : undefined)}
          onFieldSubmitted={() => form.validate()}
        />
      </SarvoForm>
    );
  },
};

/**
 * The line break gives the field more than one line to show from the start.
 */
const wish = 'Tôi muốn trả khoản vay sớm hơn.\nPhí tất toán là bao nhiêu?';

export const SeveralLines: StoryObj = {
  render: () => (
    <>
      <InputTextArea label="Ý kiến của bạn" inputKey="empty" maxLength={500} />
      <InputTextArea label="Ý kiến của bạn" initValue={wish} helpText="Không ghi thông tin cá nhân" />
      <InputTextArea label="Ý kiến của bạn" initValue={wish} helpText="Quá dài" isError />
      <InputTextArea label="Ý kiến của bạn" initValue={wish} enabled={false} />
    </>
  ),
};

/**
 * The third box is the one that waits for a character. The last is active too, but disabled, so it
 * is drawn without the look of the focus.
 */
export const OneTimeCode: StoryObj = {
  render: () => (
    <View style={{ flexDirection: 'row', gap: 12 }}>
      <InputField value="4" isActive={false} isEnabled />
      <InputField value="2" isActive={false} isEnabled />
      <InputField isActive isEnabled />
      <InputField isActive={false} isEnabled />
      <InputField value="7" isActive isEnabled={false} />
    </View>
  ),
};

export const Dropdown: StoryObj = {
  render: function Dropdown() {
    const { textInfo } = useColorTheme();
    // Nothing is chosen at first. The first two dropdowns share this state, so a choice in one
    // shows in the other, with and without an error.
    const [job, setJob] = useState<string>();
    const items = jobs.map((child) => ({ value: child, child }));
    // Here the child is an element with its own colour, where the jobs are plain strings. The
    // value 'x' is what selects it; it is not shown.
    const colored = {
      value: 'x',
      child: <SarvoText.body2 color={textInfo}>Trả góp 0%</SarvoText.body2>,
    };
    return (
      <>
        <InputDropdown label="Vị trí" items={items} value={job} onChanged={setJob} testID="job" />
        <InputDropdown
          label="Vị trí"
          items={items}
          value={job}
          onChanged={setJob}
          isError
          helpText="Bắt buộc"
        />
        <InputDropdown label="Hình thức" items={[colored]} value="x" />
      </>
    );
  },
};

export const Options: StoryObj = {
  render: function Options() {
    // The chosen label is the whole state: an option is selected when its label equals it, so no
    // two labels may be the same. The second one is selected at first.
    const [chosen, setChosen] = useState('Đã kết hôn');
    return (
      <WrapGrid>
        {['Độc thân', 'Đã kết hôn', 'Sống chung như vợ chồng chưa đăng ký kết hôn'].map((label) => (
          <OptionItem
            key={label}
            image={<SarvoIcon name="account_outline" size={40} />}
            label={label}
            isSelected={label === chosen}
            onTap={() => setChosen(label)}
          />
        ))}
      </WrapGrid>
    );
  },
};
