/*
 * Gets what a call from the shop needs: the customer's consent and a name. `askForCall` starts
 * loading the customer, asks the question, and then either uses the loaded name or opens a sheet
 * to type one. It returns an appointment without sending it; undefined means that the customer
 * declined, gave no name or is no longer on the same screen, and the caller should do nothing.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { IIdentityRepository } from 'sarvo_auth';
import { waitAtMost } from 'sarvo_bloc';
import type { SarvoCore, SarvoNavigator, ServiceLocator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { FooterButton, InputText, SectionHeading, showQuestion, showSarvoBottomSheet } from 'sarvo_ui';
import { IProfileRepository } from 'tiro_personal_core';
import { Appointment } from '../../domain/pos/Appointment.ts';
import type { Pos } from '../../domain/pos/Pos.ts';
import { L10nTiroLoanShared } from '../../l10n/L10nTiroLoanShared.ts';

/** The shop is to call the customer, who agrees and says their name where the lender does not know it. */
export async function askForCall({ di, navigator }: SarvoCore, pos: Pos): Promise<Appointment | undefined> {
  // Noted before the first wait, to compare with once the question and the loading are over.
  const { top } = navigator.stack;
  // Loads while the customer reads the question.
  const loading = loadCustomer(di);
  // Refusing ends it here, whatever the loading brings.
  if (!(await isAgreed(navigator))) return undefined;
  // On a slow network it is quicker to type a name than to see nothing happen.
  const { isKnown = false, fullName = '' } = (await waitAtMost(1000, loading)) ?? {};
  // They may have left the shops meanwhile.
  if (navigator.stack.top !== top) return undefined;
  // A loaded name is used unasked when the customer is also known by a `cuid`. With a name but no
  // `cuid`, the sheet opens with that name filled in; when the wait ends without an answer, it
  // opens with none.
  const customerFullName = isKnown && fullName ? fullName : await askForName(navigator, fullName);
  return customerFullName ? Appointment.call({ pos, customerFullName }) : undefined;
}

/**
 * Both requests run side by side, so the wait is as long as the slower one. A profile that could
 * not be loaded, or that has no name, gives an empty name and not an error.
 */
async function loadCustomer(di: ServiceLocator) {
  const [cuid, profile] = await Promise.all([
    di.get(IIdentityRepository).userCuid(),
    di.get(IProfileRepository).getPersonalInfo(),
  ]);
  const fullName = profile.map((it) => it.fullName?.trim()).unwrapOr(undefined) ?? '';
  return { isKnown: cuid !== undefined, fullName };
}

const isAgreed = (navigator: SarvoNavigator) =>
  showQuestion(navigator, {
    title: L10nTiroLoanShared.agentCallConsultation,
    button: L10nTiroLoanShared.yesCallMe,
    otherButton: L10nTiroLoanShared.cancel,
    dismissible: false,
    testID: '__processTWDialog__',
    otherButtonTestID: '__processTWDialogCancelButton__',
  });

const askForName = (navigator: SarvoNavigator, fullName: string) =>
  showSarvoBottomSheet<string>(navigator, ({ close }) => (
    <LetUsKnowNameSheet initialName={fullName} onConfirm={close} />
  ));

interface LetUsKnowNameSheetProps {
  readonly initialName: string;
  readonly onConfirm: (name: string) => void;
}

function LetUsKnowNameSheet({ initialName, onConfirm }: LetUsKnowNameSheetProps) {
  const l10n = useL10n(L10nTiroLoanShared);
  // Starts from the initial name, because `onChanged` reports typing: a prefilled name can be
  // confirmed untouched. A name of nothing but spaces leaves the button without a handler.
  const [name, setName] = useState(initialName);
  return (
    <View>
      <SectionHeading title={l10n.letUsKnowYourName} />
      <InputText label={l10n.yourName} initValue={initialName} maxLength={longestName} onChanged={setName} />
      <FooterButton text={l10n.confirm} onPressed={name.trim() ? () => onConfirm(name) : undefined} />
    </View>
  );
}

/**
 * May stand below the component, since it is read when the sheet is drawn, after the module has
 * run.
 */
const longestName = 100;
