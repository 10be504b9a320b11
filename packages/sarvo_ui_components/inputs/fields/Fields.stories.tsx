/*
 * Shows the phone, number and search fields in Storybook, each in a small component that plays the
 * owner. State lives in these components: the phone number and the search text come back through
 * callbacks, while the amount stays in its controller.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { View } from 'react-native';
import type { PhoneNumberConfig } from 'sarvo_shared_core';
import { TextEditingController } from 'sarvo_ui';
import { SearchBar } from '../search/SearchBar.tsx';
import { NumberTextField } from './NumberTextField.tsx';
import { PhoneTextField } from './PhoneTextField.tsx';

const meta = { title: 'Components/Inputs/Fields' } satisfies Meta;
export default meta;

const national = { example: '7555171589', mask: '0000000000' };
/**
 * The phone formatter reads the mask of mobile.national, so the international one with its space
 * doesn't show in these fields.
 */
const formats = { national, international: { ...national, mask: '0 0000000000' } };
const vietnam: PhoneNumberConfig = {
  phoneNumberLength: 10,
  phoneNumberPattern: /^0\d{9}$/,
  country: { region: 'VN', countryName: 'Vietnam', phoneCode: '84', mobile: formats, fixedLine: formats },
};

/**
 * The first field hands its digits back as value, which changes nothing while it has text. The
 * second keeps a fixed number and a long error text, to show how that wraps.
 */
export const Phone: StoryObj = {
  render: function Phone() {
    const [phone, setPhone] = useState('');
    return (
      <View style={{ gap: 32 }}>
        <PhoneTextField
          phoneNumbers={vietnam}
          label="Số điện thoại"
          testID="phone"
          value={phone}
          onChanged={setPhone}
        />
        <PhoneTextField
          phoneNumbers={vietnam}
          label="Số điện thoại"
          value="0901234567"
          errorText="Đã xảy ra sự cố, vui lòng kiểm tra kết nối mạng của bạn và thử lại"
          onChanged={() => {}}
        />
      </View>
    );
  },
};

export const Amount: StoryObj = {
  render: function Amount() {
    // The initializer runs once, so the same controller outlives every render. One made in the
    // render itself would bring back 1234567 each time.
    const [amount] = useState(() => new TextEditingController('1234567'));
    return <NumberTextField locale="vi_VN" label="Số tiền" suffixText="vnd" controller={amount} />;
  },
};

/**
 * What is searched in the first bar becomes the hint of the second, which makes the callback
 * visible. Clearing the first brings the default hint back.
 */
export const Search: StoryObj = {
  render: function Search() {
    const [searched, setSearched] = useState('');
    return (
      <View style={{ backgroundColor: '#EDEDED', paddingVertical: 16 }}>
        <SearchBar hintText="Tìm ngân hàng" onSearch={setSearched} onClear={() => setSearched('')} />
        <SearchBar hintText={searched || 'Tìm kiếm'} onSearch={() => {}} onClear={() => {}} alwaysShowReset />
      </View>
    );
  },
};
