/*
 * Shows the outlined text field in its fixed states, and then as part of a form where it can be
 * typed into.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { InputText } from './InputText.tsx';

const meta = { title: 'Kit/Inputs/Text' } satisfies Meta;
export default meta;

/**
 * No field here has an `onChanged`: each starts with its `initValue` and keeps what is typed by
 * itself.
 */
export const States: StoryObj = {
  render: () => (
    <>
      <InputText label="Họ và tên" />
      <InputText label="Họ và tên" initValue="Nguyễn Thị Ánh Tuyết" helpText="Như trên căn cước công dân" />
      <InputText label="Số tài khoản" initValue="0123456789" isVerified helpText="Đã xác minh" />
      <InputText label="Email" initValue="anh.tuyet@" isError helpText="Email không hợp lệ" />
      <InputText label="Tên đăng nhập" initValue="0901234567" enabled={false} />
      <InputText label="Số điện thoại" initValue="901234567" prefixText="+84 " />
    </>
  ),
};

export const Form: StoryObj = {
  render: function Form() {
    // The name goes back into the field as `initValue`. After "An " the owner holds "An"; the
    // field takes that for its own text and keeps the blank, so that a second word can follow.
    const [name, setName] = useState('');
    return (
      <>
        <InputText
          label="Họ và tên"
          inputKey="name"
          initValue={name}
          onChanged={setName}
          maxLength={20}
          validationRegExp={/^[\p{L} ]{2,}$/u}
        />
        <InputText label="Email" inputKey="email" keyboardType="email-address" autofillHints={['email']} />
        <InputText label="Ghi chú" inputKey="note" maxLength={50} allowTrailing={false} />
      </>
    );
  },
};
