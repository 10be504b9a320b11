/*
 * Serves the app's lists of choices, the contact channels and the feedback on user journeys. Lists
 * come from a JSON file and are given ids, titles in the caller's language and picture addresses
 * on the caller's origin. Feedback is remembered in the world by account and journey, which lets
 * the routes refuse a second one and tell whether one exists.
 */
import { Hono } from 'hono';
import { CommunicationChannelsApi, EnumerationsApi, UserJourneyFeedbackApi } from 'selfcareapi';
import { refusal } from '../../replies.ts';
import type { SandboxEnv } from '../../SandboxEnv.ts';
import { serveApi } from '../serveApi.ts';
import enumerations from './enumerations.json' with { type: 'json' };

interface Entry {
  /** Known to the app, or made of the list's name and the key. */
  readonly id?: string;
  readonly key: string;
  readonly title: string;
  readonly english?: string;
  readonly description?: string;
}

/**
 * Partial makes a lookup by an unknown name undefined, which the route turns into an empty page
 * instead of an error.
 */
const lists: Partial<Record<string, readonly Entry[]>> = enumerations;

/**
 * A list "colours" with the key "red" gives "colours-red", unless the entry brings its own id.
 */
const idOf = (type: string, { key, id = `${type}-${key}` }: Entry) => id;

/**
 * An entry without an English title falls back to its usual one, so the title isn't empty for
 * English callers.
 */
const titleIn = (language: string, { title, english = title }: Entry) =>
  language.startsWith('en') ? english : title;

const lookUp = serveApi(EnumerationsApi, {
  enumerationsListEnumerationTypeGet({ enumerationType }, { origin, language }) {
    const items = (lists[enumerationType] ?? []).map((entry, order) => {
      const id = idOf(enumerationType, entry);
      const { description = '', key } = entry;
      const title = titleIn(language, entry);
      const icon = { id, url: `${origin}/image/${id}/`, tags: ['imagePictogram' as const] };
      return { id, enumerationType, title, description, icons: [icon], key, order };
    });
    // The whole list is one page, so its size equals the total.
    return { page: 1, pageSize: items.length, totalCount: items.length, items };
  },
});

const channels = serveApi(CommunicationChannelsApi, {
  contentCommunicationChannelsGet: () => ({
    items: enumerations.communicationChannels.map((it, orderNum) => ({
      id: it.key,
      channelTypeId: idOf('communicationChannels', it),
      channelValue: it.description,
      orderNum,
    })),
  }),
});

const feedback = serveApi(UserJourneyFeedbackApi, {
  // These ids are the bare keys, without the list's name that idOf would put before them.
  userJourneysJourneyIdLocalizedFeedbackCategoriesGet: (_, { language }) => ({
    items: enumerations.generalFeedbackCategories.map((it) => ({ id: it.key, title: titleIn(language, it) })),
  }),
  userJourneyFeedbacksPost({ body: { userJourneyId } }, { world, account }) {
    // The key must be built as in the route below that asks whether feedback exists. A second post
    // for the same journey gets 409 and changes nothing.
    const feedback = `${account?.id} ${userJourneyId}`;
    if (world.selfcare.feedbacks.has(feedback)) throw refusal(409);
    world.selfcare.feedbacks.add(feedback);
  },
  userJourneyFeedbacksFeedbackExistsGet: ({ journeyId }, { world, account }) =>
    world.selfcare.feedbacks.has(`${account?.id} ${journeyId}`),
});

export const enumerationRoutes = new Hono<SandboxEnv>()
  .route('/', lookUp)
  .route('/', channels)
  .route('/', feedback);
