/*
 * Shows a menu whose items open screens, overlays and journeys that otherwise take many steps to
 * reach. Each item pairs a title and icon with a tap handler: some push a typed screen, some name
 * a package and screen, and some run a helper that shows its result in an overlay. Feature flags
 * decide whether the sample record's items appear. The helpers below the component get the core
 * passed in, since they run outside rendering and can't use hooks.
 */
import { useRef } from 'react';
import { View } from 'react-native';
import { type SarvoCore, useSarvoCore } from 'sarvo_core';
import { OtpScreenArguments, OtpScreenType } from 'sarvo_otp';
import { IAppStateRepository, now, useFeatureFlag } from 'sarvo_shared_core';
import {
  FocusNode,
  InputText,
  PrimaryButton,
  SarvoIcon,
  type SarvoIconName,
  SarvoText,
  SecondaryButton,
  showSarvoOverlay,
} from 'sarvo_ui';
import { type ListMenuItem, MenuListView, SarvoAppBar, SarvoScaffold } from 'sarvo_ui_components';
import { SpotView } from 'sas_collector';
import { withPhoneChange } from 'tiro_auth/parts';
import { IDeeplinkService, openRepayment, Screens } from 'tiro_domain';
import { GoldenScreens } from 'tiro_golden';
import { feedbackJourneys, showFeedbackOverlay } from 'tiro_home_core/feedback';
import { L10nTiroLoanOriginationUnified } from 'tiro_loan_origination_unified/texts';
import { DemoScreens } from '../domain/screens.ts';

/**
 * Showing, reading and resetting must all use this same id, or the status shown would belong to
 * another journey.
 */
const feedbackJourney = '4c1f7c1e-8f0b-4f4e-9f57-2a6f5d1c0e11';

/** Ways to what lies deep inside the app's journeys. */
export function DemoScreen() {
  // The whole core is kept beside its parts because several handlers pass it on.
  const core = useSarvoCore();
  const { di, navigator } = core;
  const hasView = useFeatureFlag('us_30630_golden_foo_view');
  const hasEdit = useFeatureFlag('us_30631_golden_foo_edit');
  const hasList = useFeatureFlag('golden_foo_list');
  // A ref, so typing doesn't render the menu again, and the number typed last is offered when the
  // overlay is opened once more.
  const contractNumber = useRef('');

  // Wraps a handler as a menu item. The test id is spread in only when given, so other items have
  // no such key at all.
  const item = (title: string, icon: SarvoIconName, onTap: () => unknown, testID?: string): ListMenuItem => ({
    title,
    icon: <SarvoIcon name={icon} />,
    // Handlers may return a promise or nothing; the result is dropped either way, so the menu
    // never waits for a tap to finish.
    onTap: () => void onTap(),
    ...(testID && { testID }),
  });
  // Gives a handler and doesn't navigate yet. Screens are named by plain strings here, so the
  // compiler doesn't notice when a package renames one: both names must match what that package
  // registers.
  const open = (packageName: string, screen: string) => () =>
    navigator.pushTyped({ package: packageName, screen });

  // Asks for a contract number first, because the card screen can't be opened without one.
  const openCards = async () => {
    const focusNode = new FocusNode();
    // Requested before the field exists, so that the field can take the focus once it is shown.
    focusNode.requestFocus();
    const input = (
      <InputText
        focusNode={focusNode}
        label="Contract number"
        initValue={contractNumber.current}
        keyboardType="numeric"
        onChanged={(typed) => {
          contractNumber.current = typed;
        }}
      />
    );
    // Waits until the overlay is closed. OK closes it with true, Cancel with no value, so only OK
    // counts as a yes.
    const isGiven = await showSarvoOverlay<boolean>(
      navigator,
      ({ close }) => <PrimaryButton text="OK" onPressed={() => close(true)} />,
      {
        title: 'Enter contract number',
        body: input,
        secondaryButtonBuilder: ({ close }) => <SecondaryButton text="Cancel" onPressed={() => close()} />,
      },
    );
    // OK with an empty field ends here just like Cancel. The number is read from the ref at this
    // point, after typing is over, and not from when the overlay was built.
    if (!isGiven || contractNumber.current === '') return;
    await navigator.pushTyped(Screens.CardsManagementScreen, {
      arguments: { contractNumber: contractNumber.current, fromCardDetail: true },
    });
  };
  // Opens the point-of-sale choice with fixed sample arguments and two sample documents. The last
  // bookable day is worked out at the tap: on 1 March it is 10 March.
  const selectPos = () =>
    navigator.pushTyped(Screens.PosSelectionScreen, {
      arguments: {
        applicationCode: '',
        processType: '',
        isExistingUser: true,
        isUnifiedText: true,
        documents: [
          L10nTiroLoanOriginationUnified.payslipShort,
          L10nTiroLoanOriginationUnified.bankStatementShort,
        ],
        endBookingDate: now().add({ days: 9 }),
        appointmentType: 'basic',
        // The screen needs a callback, but the demo has no use for the choice.
        onPosSelected: () => {},
      },
    });
  // Opens the code screen with a maximum length of 8, to try codes whose length isn't fixed. The
  // arguments pass through the phone change helper before they reach the screen.
  const askForCode = () =>
    navigator.pushTyped(OtpScreenType, {
      arguments: withPhoneChange(
        OtpScreenArguments('0900000000', 'usernameVerificationTiro', { codeMaxLength: 8, secret: '123' }),
      ),
    });
  // Goes through the deeplink service and not the navigator, so it takes the path that a link to
  // the top-up would take.
  const topUp = () => di.get(IDeeplinkService).deeplinkOrLaunch('/mobiletopup');

  // Built anew at each render, so a changed flag shows up. An item whose flag is off becomes false
  // here and is filtered out before the list is drawn; the others keep their order.
  const items = [
    item('Android Install Referrer', 'promo_solid', () => showInstallReferrer(core)),
    item('User Feedback', 'eye_outline', () => checkFeedback(core)),
    item('Deeplinks', 'share_social_outline', () => navigator.pushTyped(DemoScreens.DeeplinkTestScreen)),
    item(
      'Unified Loan Journey',
      'receipt_outline',
      open('TiroLoanOriginationUnified', 'LoanUnifiedDemoScreen'),
    ),
    item(
      'Report error',
      'shield_checkmark_outline',
      open('TiroLoanOriginationUnified', 'UloReportErrorScreen'),
    ),
    item('Self-Service', 'cash_outline', () => navigator.pushTyped(Screens.MakeAPaymentScreen)),
    item('Repayment', 'home_outline', () => openRepayment(core)),
    item('Pos selection', 'account_outline', selectPos),
    hasView &&
      item(
        'Golden Foo View',
        'shop_outline',
        () => navigator.pushTyped(Screens.GoldenFooViewScreen, { arguments: {} }),
        '__DemoScreenGoldenFooView__',
      ),
    hasEdit &&
      item(
        'Golden Foo Edit',
        'pencil_outline',
        () => navigator.pushTyped(Screens.GoldenFooEditScreen, { arguments: {} }),
        '__DemoScreenGoldenFooEdit__',
      ),
    hasList &&
      item('Golden Foo List', 'documents_outline', () =>
        navigator.pushTyped(GoldenScreens.GoldenFooListScreen),
      ),
    item(
      'Golden Dynamic Forms',
      'heart_outline',
      () => navigator.pushTyped(GoldenScreens.GoldenDynamicFormsScreen),
      '__DemoScreenGoldenDF__',
    ),
    item('Loan Signature Demo', 'add_outline', open('TiroLoanSignature', 'LoanSignatureDemoScreen')),
    item('Innovatrics Demo', 'faceid_ios_outline', open('TiroInnovatrics', 'InnovatricsDemoScreenVn')),
    item('Datascore Demo', 'download_outline', open('TiroDatascore', 'DatascoreDemoScreen')),
    item('SAS360 Live Spot', 'shield_checkmark_outline', () => showLiveSpot(core)),
    item('Credolab Demo', 'download_outline', open('TiroCredolab', 'CredolabDemoScreen')),
    item('Credit Card', 'card_outline', openCards),
    item('Non-fixed OTP length', 'lock_closed_outline', askForCode, '__demoNonFixedOtpLength__'),
    item('Payoo topup', 'phone_outline', topUp),
  ];
  return (
    <SarvoScaffold
      testID="__demoScreen__"
      appBar={<SarvoAppBar title="Demo menu" />}
      body={<MenuListView scrollable items={items.filter((it) => it !== false)} />}
    />
  );
}

/**
 * Reads what the app state repository knows of the install and shows it as plain text.
 */
async function showInstallReferrer({ di, navigator }: SarvoCore): Promise<void> {
  // The defaults stand in only for undefined fields: without a referrer the text says <unknown>,
  // and without a click time that line ends after its label.
  const { referrerUrl = '<unknown>', referrerClickTimestampSeconds = '' } = await di
    .get(IAppStateRepository)
    .getAndroidInstallReferrer();
  await showSarvoOverlay(navigator, ({ close }) => <PrimaryButton text="Close" onPressed={() => close()} />, {
    title: 'Install Referrer',
    body: (
      <SarvoText.body2>
        {`ClickTimestampSeconds: ${referrerClickTimestampSeconds}\nReferrer: ${referrerUrl}`}
      </SarvoText.body2>
    ),
  });
}

/**
 * Draws the marketing spot in a bordered box, which makes its area visible even when the spot
 * shows nothing.
 */
async function showLiveSpot({ navigator }: SarvoCore): Promise<void> {
  // The spot component can be absent, so it is tested before it is rendered; without it a short
  // message takes its place.
  await showSarvoOverlay(navigator, ({ close }) => <PrimaryButton text="Close" onPressed={() => close()} />, {
    title: 'SAS360 Live Spot',
    body: SpotView ? (
      <View style={{ width: 300, maxWidth: '100%', height: 150, borderWidth: 1 }}>
        <SpotView spotId="SPOT_1" />
      </View>
    ) : (
      <SarvoText.body2 textAlign="center">This device has no marketing SDK.</SarvoText.body2>
    ),
  });
}

/** Asks for an opinion as after a journey, then shows what the app remembers of asking. */
async function checkFeedback(core: SarvoCore): Promise<void> {
  // Has to finish first, because the status read next should include what this asking left behind.
  await showFeedbackOverlay(core, feedbackJourney);
  const journeys = feedbackJourneys(core.di);
  const status = await journeys.getJourneyStatus(feedbackJourney);
  // Nothing is remembered for the journey, so there is nothing to show or reset.
  if (!status) return;
  // Here the main button closes without a value and the secondary one gives true, the reverse of
  // the contract number overlay.
  const isReset = await showSarvoOverlay<boolean>(
    core.navigator,
    ({ close }) => <PrimaryButton text="Close" onPressed={() => close()} />,
    {
      title: 'Feedback Journey Status',
      body: (
        <SarvoText.body2>
          {`Complete: ${status.isComplete}\nPostpone attempt: ${status.attempt}\nWhen Postponed: ${status.postponedWhen}`}
        </SarvoText.body2>
      ),
      secondaryButtonBuilder: ({ close }) => <SecondaryButton text="Reset" onPressed={() => close(true)} />,
    },
  );
  // Reached with true only through Reset; after Close the stored status stays as it is.
  if (isReset) await journeys.resetStatus(feedbackJourney);
}
