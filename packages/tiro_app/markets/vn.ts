/*
 * Puts the app for Vietnam together: builds each package with the settings of this market and
 * hands the list to an `AppModule` that has `AppWidget` as its root. All of it happens when the
 * module is first imported, so importers share one `tiroProdModule` and the same package
 * instances. Settings used by several packages are passed as the same object, as
 * `vietnamRepayment` is to direct debit, repayment and transactions. A package missing from the
 * list takes its screens with it, which `screens.test.ts` notices as soon as another source names
 * one of them.
 */
import { SarvoAuth } from 'sarvo_auth';
import { SarvoCamera } from 'sarvo_camera';
import { SarvoChatbot } from 'sarvo_chatbot';
import { AppModule, type ChildPackage } from 'sarvo_core';
import { SarvoDynamicForms } from 'sarvo_dynamic_forms';
import { SarvoLocalizationsProd } from 'sarvo_localizations';
import { SarvoLock } from 'sarvo_lock';
import { SarvoMessaging } from 'sarvo_messaging';
import { SarvoOtp } from 'sarvo_otp';
import { SarvoSharedProd } from 'sarvo_shared';
import { defaultTimeouts, TiroApiProd } from 'tiro_api';
import { TiroAuth } from 'tiro_auth';
import { TiroBankValidation } from 'tiro_bank_validation';
import { TiroCards } from 'tiro_cards';
import { hosts, identityClient, TiroConfigProd, vietnam, vietnamCards, vietnamRepayment } from 'tiro_config';
import { TiroContent } from 'tiro_content';
import { TiroDatascore } from 'tiro_datascore';
import { TiroDemo } from 'tiro_demo';
import { TiroDirectDebit } from 'tiro_direct_debit';
import { TiroEVoucher } from 'tiro_evoucher';
import { TiroFeatureFlagsProd, vietnamSeed } from 'tiro_feature_flags';
import { TiroGolden } from 'tiro_golden';
import { TiroHome, tiroHomeSettingsVn } from 'tiro_home';
import { TiroHomeCore } from 'tiro_home_core';
import { TiroInnovatrics } from 'tiro_innovatrics';
import { TiroLoanOriginationUnified } from 'tiro_loan_origination_unified';
import { TiroLoanShared } from 'tiro_loan_shared';
import { TiroLoanSignature } from 'tiro_loan_signature';
import { TiroOnboarding } from 'tiro_onboarding';
import { TiroOnboardingCore } from 'tiro_onboarding_core';
import { TiroPersonalCoreProd } from 'tiro_personal_core';
import { TiroPersonalDetails } from 'tiro_personal_details_username';
import { TiroRepayment } from 'tiro_repayment';
import { TiroSelfServiceProd } from 'tiro_self_service';
import { TiroAppsflyer, TiroTrackingProd, vietnamAttributionKey, vietnamTracking } from 'tiro_tracking';
import { TiroTransactions } from 'tiro_transactions';
import { AppWidget } from '../presentation/AppWidget.tsx';
import { TiroProd } from '../TiroProd.ts';

/**
 * `apiBaseUrl` goes to three places below: the seed of the feature flags, the API itself and
 * `mobileCommonBaseUrl`. Another value for it moves all three at once.
 */
const { apiBaseUrl, identityBaseUrl, flagApiRoot, flagEnvironmentKey } = hosts;

/** The packages of the app for Vietnam. Their order is that of registration and start-up. */
const tiroProdPackages: readonly ChildPackage[] = [
  new TiroProd(),
  new TiroFeatureFlagsProd({
    apiRoot: flagApiRoot,
    environmentKey: flagEnvironmentKey,
    seed: vietnamSeed(apiBaseUrl),
  }),
  new SarvoSharedProd(vietnam.shared),
  new SarvoLocalizationsProd(),
  new TiroConfigProd(vietnam),
  new TiroHomeCore(tiroHomeSettingsVn),
  new TiroHome(),
  new SarvoAuth(identityClient),
  new TiroContent(hosts.insiderBaseUrl),
  new TiroPersonalCoreProd(),
  new TiroSelfServiceProd(),
  new TiroOnboarding(),
  new TiroOnboardingCore({ showPrivacyPolicyAndTerms: false }),
  new TiroApiProd({ apiBaseUrl, mobileCommonBaseUrl: apiBaseUrl, identityBaseUrl, ...defaultTimeouts }),
  new TiroAppsflyer({ ...vietnam, devKey: vietnamAttributionKey }),
  new TiroTrackingProd(vietnamTracking),
  new SarvoCamera(),
  new TiroInnovatrics(),
  new SarvoDynamicForms(),
  new TiroLoanShared(),
  new TiroDirectDebit(vietnamRepayment),
  new TiroBankValidation(),
  new TiroLoanOriginationUnified(),
  new TiroDatascore(),
  new TiroLoanSignature(),
  new SarvoLock({
    closedLockThresholdKey: 'tiro.closed.lock.threshold.seconds',
    inactivityLockThresholdKey: 'tiro.inactivity.lock.threshold.seconds',
  }),
  new TiroAuth(hosts.insiderBaseUrl),
  new SarvoOtp(),
  new SarvoMessaging(hosts.messagesUrl),
  new TiroPersonalDetails(),
  new TiroRepayment(vietnamRepayment),
  new TiroTransactions(vietnamRepayment),
  new TiroCards(vietnamCards),
  new TiroEVoucher(),
  new SarvoChatbot({
    baseUrl: hosts.chatUrl,
    serviceEndpoint: hosts.chatEndpoint,
    botCode: hosts.chatBotCode,
    mascotUrl: `${hosts.siteUrl}mascot.png`,
  }),
  new TiroDemo(),
  new TiroGolden(),
];

/**
 * Adds only a name and a root component to `AppModule`. The packages come in through the inherited
 * constructor, so the class itself knows nothing of the market.
 */
class TiroProdModule extends AppModule {
  readonly name = 'TiroProdModule';
  /**
   * The component is handed over as it is and not called here; it finds the navigator and its
   * dependencies through hooks, and so has to be drawn within the app's core.
   */
  readonly bootstrap = AppWidget;

  /**
   * Empty because the module has no dependencies of its own; whatever the app needs is registered
   * by the packages in the list.
   */
  registerDependencies(): void {}
}

/**
 * Declared as `AppModule`, so importers depend on the base type and not on this class.
 */
export const tiroProdModule: AppModule = new TiroProdModule(tiroProdPackages);
