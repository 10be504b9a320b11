/*
 * Shows the card form with a fixed card that can be edited. Details keeps the card in state,
 * merges each change into it, and works out the problems anew on each render. The stories differ
 * only in the props they lay over that card.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';
import { mascot } from 'sarvo_ui';
import { Temporal } from 'temporal-polyfill';
import { CodeValueModel, type IdCardFormModel } from 'tiro_domain';
import { cardProblemsOf } from '../../domain/details/cardProblems.ts';
import { cardWindows } from '../../domain/details/dates.ts';
import { CardDetailsView } from './CardDetailsView.tsx';

const meta = { title: 'Screens/Card details', parameters: { layout: 'fullscreen' } } satisfies Meta;
export default meta;

const act = () => {};
const picture = `data:image/svg+xml,${encodeURIComponent(mascot())}`;
/**
 * A fixed day, so the date rules judge the card the same way whenever a story is opened.
 */
const dates = cardWindows(Temporal.PlainDate.from('2026-12-30'));
/**
 * Serves twice: as the start of each story's card, and unchanged as what was read, against which
 * cardProblemsOf judges the edits.
 */
const read: IdCardFormModel = {
  uploadedImageId: '1',
  idNumber: '079188000003',
  fullName: 'Trịnh Ngọc Lan',
  gender: 'female',
  dateOfBirth: Temporal.PlainDate.from('1988-02-27'),
  issueDate: Temporal.PlainDate.from('2023-05-10'),
  expiryDate: Temporal.PlainDate.from('2033-05-10'),
  firstAddress: {
    region: new CodeValueModel('79', 'Thành phố Hồ Chí Minh'),
    district: new CodeValueModel('760', 'Quận 1'),
    ward: new CodeValueModel('26740', 'Phường Bến Nghé'),
    houseNumber: '12',
    streetName: 'Đồng Khởi',
  },
  secondAddress: {},
  isAddressSame: true,
};

/**
 * Every prop but the three flags counts as a change to the card. The state takes them on the first
 * render only.
 */
function Details({ hasKnownName = false, isSaving = false, hasFailed = false, ...changes }) {
  const [card, setCard] = useState<IdCardFormModel>({ ...read, ...changes });
  return (
    <CardDetailsView
      card={card}
      problems={cardProblemsOf(card, { dates, read })}
      dates={dates}
      pictures={{ front: picture, back: undefined, hasFailed }}
      journey={{}}
      onReloadPictures={act}
      hasKnownName={hasKnownName}
      isSaving={isSaving}
      hasExpiryDate
      warnsOfOldCards
      onChanged={(changed) => setCard({ ...card, ...changed })}
      onConfirm={act}
      onRetake={act}
    />
  );
}

export const Complete: StoryObj = { render: () => <Details /> };
export const BadlyRead: StoryObj = {
  // Spreading copies an explicit undefined too, so this takes the gender 'female' away. With
  // isAddressSame false, the empty second address opens as well.
  render: () => <Details idNumber="0791" fullName="" gender={undefined} isAddressSame={false} />,
};
/**
 * Nine digits in place of the twelve in read, on a form that has warnsOfOldCards set.
 */
export const OldCard: StoryObj = { render: () => <Details idNumber="079188000" /> };
export const KnownToTheLender: StoryObj = { render: () => <Details hasKnownName isSaving /> };
export const WithoutPictures: StoryObj = { render: () => <Details hasFailed /> };
