/*
 * Shows the details view and its error screen in Storybook with fixed data, without a bloc or
 * services.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { PersonalDetailsView } from './PersonalDetailsView.tsx';
import { TechnicalError } from './TechnicalError.tsx';

const meta = { title: 'Screens/Personal details', parameters: { layout: 'fullscreen' } } satisfies Meta;
export default meta;

/**
 * Does nothing, but has to be passed: the view leaves out the pencil where a handler is undefined.
 */
const act = () => {};

/**
 * The long name and address show how the rows cope with wide values.
 */
export const Editable: StoryObj = {
  render: () => (
    <PersonalDetailsView
      info={{
        username: 'nguyen.phuong.thao',
        fullName: 'Nguyễn Hoàng Phương Thảo',
        gender: 'female',
        email: 'nguyen.hoang.phuong.thao.1999@example.com',
      }}
      phoneNumber="0912345678"
      hasUsername
      onEditFullName={act}
      onEditGender={act}
      onEditPhoneNumber={act}
      onEditEmail={act}
    />
  ),
};

export const Failed: StoryObj = { render: () => <TechnicalError onRetry={act} /> };
