/*
 * Builds the enumerations repository as an object of closures over the API and the logger from the
 * service locator. Each method names its list and goes through read, or through readSorted where
 * the order field matters. Both dependencies are resolved once, when the function is called, so
 * they must be registered before.
 */
import type { ServiceLocator } from 'sarvo_core';
import { attempt } from 'sarvo_http';
import {
  type EnumerationItem,
  Failure,
  type IEnumerationsRepository,
  Logger,
  type TypeEnumeration,
} from 'sarvo_shared_core';
import { type EnumerationResponse, EnumerationsApi } from 'selfcareapi/enumerations';

/** Lists that the back-end keeps and the app knows. */
type ListName = TypeEnumeration & EnumerationResponse['enumerationType'];

export function enumerationsRepository(di: ServiceLocator): IEnumerationsRepository {
  const api = di.get(EnumerationsApi);
  const logger = di.get(Logger);
  // One object serves all lists, so a failure or a log line doesn't tell which list was asked for.
  const expected = {
    unexpected: Failure('unexpected'),
    logger,
    message: 'Unexpected error in enumerations repository',
  };
  const read = (enumerationType: ListName) =>
    attempt(async () => {
      // An empty reply thus yields page 1 with size and count 0, and without items.
      const {
        page = 1,
        pageSize = 0,
        totalCount = 0,
        items,
      } = await api.enumerationsListEnumerationTypeGet({ enumerationType });
      // The list's type comes from the request, not from the item in the reply.
      return { page, pageSize, totalCount, items: items?.map((item) => toItem(item, enumerationType)) };
    }, expected);
  const order = ({ order = 0 }: EnumerationItem) => order;
  // Sorting works on the successful Result only; a failure passes through unchanged. The paging
  // fields are kept, and toSorted leaves the array it reads as it was.
  const readSorted = async (enumerationType: ListName) =>
    (await read(enumerationType)).map(({ items, ...page }) => ({
      ...page,
      items: items?.toSorted((a, b) => order(a) - order(b)),
    }));
  return {
    getBlogPostsCategories: () => readSorted('blogPostsCategories'),
    getCommunicationChannels: () => readSorted('communicationChannels'),
    getFeedbackCategories: () => readSorted('generalFeedbackCategories'),
    getFeedbackFlows: () => readSorted('feedbackFlows'),
    getPromosCategories: () => read('promoCategories'),
    getInboxMessageCategories: () => read('inboxMessageCategories'),
    getDeeplinkDomainsWhitelist: () => read('deeplinkDomainWhitelist'),
  };
}

/**
 * Missing texts become empty strings, while key, order and pictogramUrl may stay undefined.
 */
function toItem({ icons = [], ...item }: EnumerationResponse, enumerationType: ListName): EnumerationItem {
  const [first] = icons;
  return {
    id: item.id ?? '',
    enumerationType,
    title: item.title ?? '',
    description: item.description ?? '',
    icon: first?.id ?? '',
    imageUrl: first?.url ?? '',
    pictogramUrl: icons.find(({ tags }) => tags?.includes('imagePictogram'))?.url,
    key: item.key,
    order: item.order,
  };
}
