/*
 * Serves the customer's profile and documents, and takes in the events and logs that the app
 * sends. The profile handlers read and write the account that customer(caller) yields, and both
 * shape their reply with personalInfo. Events, logs, campaign links and client ids are
 * acknowledged without being stored here, and the last three APIs have no handlers of their own
 * but go through serveExamples.
 */
import { Hono } from 'hono';
import { parseDateTime } from 'sarvo_shared_core/DateTime';
import {
  DiagnosticsApi,
  EventForwarderApi,
  IdDeeplinkDecodeApi,
  IdDeeplinkExpandApi,
  LegalLogsApi,
  UserProfileApi,
  UserV2Api,
} from 'selfcareapi';
import type { Account } from '../../identity/IdentityState.ts';
import { malformed } from '../../replies.ts';
import type { SandboxEnv } from '../../SandboxEnv.ts';
import { customer } from '../Caller.ts';
import articles from '../content/articles.json' with { type: 'json' };
import { serveApi, serveExamples } from '../serveApi.ts';

/**
 * Inclusive: a call with 99 events passes and one with 100 is refused as a whole.
 */
const eventsPerCall = 99;

/**
 * The full name runs family name first, and the filter drops absent parts so that no double space
 * remains: "Nguyễn", nothing and "An" give "Nguyễn An".
 */
const personalInfo = ({ firstName, middleName, lastName, username, profile }: Account) => ({
  preferedCommunicationCustomerService: profile.customerService,
  preferedCommunicationPromotions: profile.promotions,
  fullName: [lastName, middleName, firstName].filter((it) => it).join(' '),
  firstName,
  middleName,
  lastName,
  username,
  gender: profile.gender,
});

const profiles = serveApi(UserProfileApi, {
  userProfilesV3PersonalInfoGet(_args, caller) {
    const account = customer(caller);
    return { ...personalInfo(account), dateOfBirth: account.secondIds.dateOfBirth };
  },
  /** What is left out stays as it is. */
  userProfilesV3PersonalInfoPatch({ body }, caller) {
    const account = customer(caller);
    const { profile, secondIds } = account;
    // With ?? just null and undefined keep the old value, so an empty string does replace a name.
    // The reply is built after these writes and shows the new values.
    account.firstName = body.firstName ?? account.firstName;
    account.middleName = body.middleName ?? account.middleName;
    account.lastName = body.lastName ?? account.lastName;
    profile.gender = body.gender ?? profile.gender;
    profile.customerService = body.preferedCommunicationCustomerService ?? profile.customerService;
    profile.promotions = body.preferedCommunicationPromotions ?? profile.promotions;
    const { dateOfBirth } = secondIds;
    return { ...personalInfo(account), dateOfBirth: dateOfBirth ? parseDateTime(dateOfBirth) : undefined };
  },
});

const events = serveApi(EventForwarderApi, {
  eventBulkPost({ body }) {
    if (body.length > eventsPerCall) throw malformed('too many events in one call');
  },
});

/**
 * The order is that of the articles, not of the ids in the filter. A language such as "en-US" gets
 * the English title, and other languages get the default one.
 */
const documentsOf = (language: string) =>
  articles.documents
    .filter(({ id }) => id === 'loan-guide' || id === 'termsOfUse')
    .map(({ id, title, en }) => ({
      title: language.startsWith('en') ? en.title : title,
      textKey: id,
      type: 'md' as const,
    }));

export const userRoutes = new Hono<SandboxEnv>()
  .route('/', profiles)
  .route('/', events)
  .route(
    '/',
    serveApi(UserV2Api, {
      v2UserProfilesDocumentsGet: (_args, { language }) => ({ documents: documentsOf(language) }),
      v2UserProfilesUtmLinksPut: () => undefined,
      v2UserProfilesGaClientIdPut: () => undefined,
    }),
  )
  .route('/', serveApi(LegalLogsApi, { legalLogsLogEventPost: () => 'OK' }))
  .route('/', serveExamples(DiagnosticsApi))
  .route('/', serveExamples(IdDeeplinkExpandApi))
  .route('/', serveExamples(IdDeeplinkDecodeApi));
