/*
 * Puts the three direct debit views on show without repositories, blocs or navigation. One mandate
 * and one account feed all the stories, and each story changes just the part it is about.
 * Callbacks do nothing, except that the consent can be ticked.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { Decimal } from 'decimal.js';
import { type ComponentProps, useState } from 'react';
import { SarvoScaffold } from 'sarvo_ui_components';
import type { Mandate } from '../../domain/mandate/Mandate.ts';
import { AccountFormView } from './AccountFormView.tsx';
import { MandateDetailsView } from './MandateDetailsView.tsx';
import { UserAccountDetailView } from './UserAccountDetailView.tsx';

const meta = { title: 'Screens/Direct debit', parameters: { layout: 'fullscreen' } } satisfies Meta;
export default meta;

const act = () => {};
/**
 * NEW as it stands; the details stories overwrite the status. Its known account is empty, which
 * these views don't read.
 */
const mandate: Mandate = {
  contractNumber: '6500022106001',
  status: 'NEW',
  loan: { type: 'EMI_LOAN', instalment: new Decimal('8784.22'), maxAmount: new Decimal(100_000) },
  startDate: '01/02/2027',
  endDate: '31/12/2099.',
  frequency: 'As and when presented',
  purpose: 'Loan instalment',
  corporateName: 'Tarvel Finance',
  utilityNumber: 'TRVL00060',
  known: { holderName: '', accountNumber: '', ifsc: '' },
};
/**
 * Typed from the view's own props, so a change to them shows here at compile time. The IFSC begins
 * with the bankCode, TARB, and the form stories rely on this pair to tell a matching bank from
 * another.
 */
const account: ComponentProps<typeof UserAccountDetailView>['account'] = {
  holderName: 'Asha Rao',
  accountNumber: '50100220060',
  branch: {
    ifsc: 'TARB0000002',
    micr: undefined,
    bankName: 'Tarang Bank',
    bankCode: 'TARB',
    syncCode: undefined,
    branchName: 'Jayanagar',
    branchCode: '2',
    stateName: 'Karnataka',
    districtName: 'Bengaluru',
    emandate: true,
    standingInstruction: { netBanking: true, debitCard: true, eSign: true },
  },
};

/**
 * The status is spread last and is all that differs between the two stories, so any change in
 * heading or button comes from it.
 */
const Details = ({ status }: Pick<Mandate, 'status'>) => (
  <SarvoScaffold
    body={<MandateDetailsView mandate={{ ...mandate, status }} onContinue={act} onHome={act} />}
  />
);
export const NotSetUp: StoryObj = { render: () => <Details status="NEW" /> };
export const SetUp: StoryObj = { render: () => <Details status="APPROVED" /> };

function Account({ isLoading = false }) {
  // Starts ticked when loading, since Continue can't be pressed without agreement and loading
  // follows from pressing it. From then on it is real state, so the button can be seen switching
  // on and off.
  const [isAgreed, setIsAgreed] = useState(isLoading);
  return (
    <UserAccountDetailView
      account={account}
      modes={['SI-DC', 'SI-NB', 'EMANDATE', 'SCANMANDATE']}
      authMode="SI-NB"
      isAgreed={isAgreed}
      isLoading={isLoading}
      onEdit={act}
      onModeChosen={act}
      onAgreed={setIsAgreed}
      onDocumentOpened={act}
      onContinue={act}
    />
  );
}
export const AccountAndMode: StoryObj = { render: () => <Account /> };
export const AtTheBank: StoryObj = { render: () => <Account isLoading /> };

/**
 * Both spreads come after the defaults, so a story overrides what it names and keeps the rest.
 * EmptyForm passes no state, and spreading undefined adds nothing.
 */
function Form({ state, ...props }: Partial<ComponentProps<typeof AccountFormView>>) {
  return (
    <AccountFormView
      state={{
        bank: undefined,
        holderName: '',
        accountNumber: '',
        repeatedNumber: '',
        ifsc: '',
        branch: undefined,
        isLookingUp: false,
        problem: undefined,
        ...state,
      }}
      isNew
      onBankTapped={act}
      onEntered={act}
      onIfscEntered={act}
      onFindBranch={act}
      onDone={undefined}
      {...props}
    />
  );
}
const bank = { code: 'TARB', name: 'Tarang Bank' };
/**
 * Takes the branch out, leaving the holder and number. The form keeps the branch and the IFSC as
 * separate entries, so each story has to supply them.
 */
const { branch, ...entered } = account;
const filled = { ...entered, bank, repeatedNumber: account.accountNumber, isLookingUp: false };

export const EmptyForm: StoryObj = { render: () => <Form needs="servedBank" /> };
/**
 * Shows two mistakes at once: 5010 doesn't repeat 50100220060, and an IFSC starting with ARVB
 * doesn't belong to TARB. The problem is passed in, because the view only displays what the bloc
 * would have found. Without onDone the form can't be finished.
 */
export const WrongEntries: StoryObj = {
  render: () => (
    <Form
      state={{
        ...filled,
        repeatedNumber: '5010',
        ifsc: 'ARVB0000001',
        branch: undefined,
        problem: 'otherBank',
      }}
    />
  ),
};
/**
 * Has a repeated number equal to the first, an IFSC taken from the branch itself, and a callback
 * for onDone, so it can be finished. With isNew false it appears as the correction of an existing
 * account.
 */
export const CompleteForm: StoryObj = {
  render: () => (
    <Form state={{ ...filled, ifsc: branch.ifsc, branch, problem: undefined }} isNew={false} onDone={act} />
  ),
};
