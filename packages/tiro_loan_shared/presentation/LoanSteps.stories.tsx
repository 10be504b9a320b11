/*
 * Storybook stories for screens and parts of the loan steps, each rendered with fixed data and
 * without a journey or a back-end. The document stories share one builder and differ only in what
 * is already chosen.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { CodeValueModel } from 'tiro_domain';
import type { AdditionalDocumentType } from '../domain/elements/AdditionalDocuments.ts';
import { AdditionalDocsScreen } from './additionalDocuments/AdditionalDocsScreen.tsx';
import { CardSummary } from './idCard/CardSummary.tsx';
import { Instruction } from './instructions/Instruction.tsx';
import { SelfieInstruction } from './instructions/SelfieInstruction.tsx';

/**
 * No `component` is named here, because the stories show different ones; each therefore brings its
 * own `render`.
 */
const meta = { title: 'Screens/Loan steps', parameters: { layout: 'fullscreen' } } satisfies Meta;
export default meta;

/**
 * Stands in for the callbacks, so pressing a button in a story leads nowhere.
 */
const act = () => {};

/**
 * Collects its arguments into `chosen`: `documents()` gives an empty list,
 * `documents('labContract')` a list of one.
 */
const documents = (...chosen: AdditionalDocumentType[]): StoryObj => ({
  render: () => (
    <AdditionalDocsScreen
      offered={['billAny', 'labContract', 'paySlipAny', 'bankStatement3', 'medicalInsCard']}
      chosen={chosen}
      onChanged={act}
      onConfirm={act}
      onGoBack={act}
    />
  ),
});

export const NoDocument = documents();
export const TooFewDocuments = documents('labContract');
export const EnoughDocuments = documents('billAny', 'paySlipAny');
export const BeforeTheIdentityCard: StoryObj = {
  render: () => <Instruction subject="idCard" onPressed={act} testID="" />,
};
/**
 * The second address may stay empty here, since `isAddressSame` is set.
 */
export const ConfirmedCard: StoryObj = {
  render: () => (
    <CardSummary
      card={{
        uploadedImageId: '',
        idNumber: '079095000017',
        firstAddress: {
          houseNumber: '12',
          streetName: 'Lê Lợi',
          ward: new CodeValueModel('26743', 'Phường Bến Thành'),
          district: new CodeValueModel('760', 'Quận 1'),
          region: new CodeValueModel('79', 'Thành phố Hồ Chí Minh'),
        },
        secondAddress: {},
        isAddressSame: true,
      }}
    />
  ),
};
export const BeforeTheSelfie: StoryObj = { render: () => <SelfieInstruction /> };
