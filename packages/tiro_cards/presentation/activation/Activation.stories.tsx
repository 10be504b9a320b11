/*
 * Shows the stages of card activation in Storybook: the introduction, the entry of digits with and
 * without an expiry date, the end of all attempts, and the card that is ready. Texts, sample card
 * and handlers are fixed here, so the views can be seen without going through an activation.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { digitFormatter, FooterButton, TextEditingController } from 'sarvo_ui';
import { Mascot } from 'sarvo_ui_components';
import { toCard } from '../../infrastructure/toCard.ts';
import { CardIntroduction } from '../introduction/CardIntroduction.tsx';
import { CardDataField } from './CardDataField.tsx';
import { CardDataView } from './CardDataView.tsx';
import { CardReadyView } from './CardReadyView.tsx';
import { introductions } from './introductions.tsx';
import { CardsActivationMaxAttemptScreen } from './limitScreens.tsx';

/**
 * Names no `component`, so each story brings a `render` of its own.
 */
const meta = { title: 'Screens/Card activation', parameters: { layout: 'fullscreen' } } satisfies Meta;
export default meta;

/**
 * For every handler that a view asks for: pressing does nothing.
 */
const act = () => {};

export const Introduction: StoryObj = {
  render: () => <CardIntroduction introduction={introductions.renewed} onContinue={act} />,
};

/**
 * Five characters are enough for the longest sample, "08/29". The label is also the test ID, so
 * two fields in one story need different labels.
 */
const Field = ({ text, label }: { readonly text: string; readonly label: string }) => (
  <CardDataField
    controller={new TextEditingController(text)}
    label={label}
    maxLength={5}
    formatter={digitFormatter}
    testID={label}
  />
);

/**
 * A name is enough, as `toCard` fills in all the other fields.
 */
const card = toCard({ cardEmbossName: 'Do Quang Minh' });
const service = {
  question: 'Bạn vẫn chưa nhận được thẻ sau 10 ngày làm việc?',
  button: 'Liên hệ Hotline',
  onCall: act,
};

/**
 * Entry under way: two of the four digits are there, and no `footer` is passed, so there is no
 * button to go on.
 */
export const Digits: StoryObj = {
  render: () => (
    <CardDataView
      appBarTitle="Kích hoạt thẻ"
      title="Vui lòng nhập 4 số cuối thẻ của bạn"
      card={card}
      digitsField={<Field text="40" label="Số thẻ" />}
      service={service}
      isLoading={false}
    />
  ),
};

/**
 * Entry complete: four digits and a date, with the button to go on. The second field comes with
 * `expiry`, which the story above leaves out.
 */
export const DigitsAndExpiry: StoryObj = {
  render: () => (
    <CardDataView
      appBarTitle="Kích hoạt thẻ"
      title="Nhập 4 số cuối và ngày hết hạn của thẻ tín dụng mới"
      card={card}
      digitsField={<Field text="4059" label="Số thẻ" />}
      expiry={{ label: 'NGÀY HẾT HẠN', field: <Field text="08/29" label="Ngày hết hạn" /> }}
      service={service}
      footer={<FooterButton text="Tiếp tục" onPressed={act} />}
      isLoading={false}
    />
  ),
};

/**
 * A whole screen rather than a view, which needs no props.
 */
export const Exhausted: StoryObj = { render: () => <CardsActivationMaxAttemptScreen /> };

/**
 * Here texts are passed as keys, unlike the ready wording in the stories for digits. It shows all
 * three steps together with `isLimited`.
 */
export const Ready: StoryObj = {
  render: () => (
    <CardReadyView
      texts={{
        appBarTitle: 'tiroCardsCardActivateResultScreenTitleVcc',
        title: 'tiroCardsCardActivateVccResultScreenYourCcIsNowActive',
        text: 'tiroCardsCardActivateVccResultScreenYouCanUseCc',
        tips: [['secret', 'tiroCardsKeepCardConfidentialTitle', 'tiroCardsKeepCardConfidentialContent']],
      }}
      image={<Mascot pose="4star_card" size={104} />}
      isLoading={false}
      isLimited
      steps={[
        { text: 'tiroCardsCardActivateResultSetUpPinButton', onPressed: act, testID: '1' },
        { text: 'tiroCardsCardActivateResultEnableInternationalCardUsage', onPressed: act, testID: '2' },
        { text: 'tiroCardsCardActivateResultBackToHomepage', onPressed: act, testID: '3' },
      ]}
      onBack={act}
    />
  ),
};
