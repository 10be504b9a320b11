/*
 * Loads the named lists of the back-end and maps their items to the app's own type, filling gaps
 * with defaults. The public methods differ in the list they name and in whether the items are
 * sorted by their order field or stay as they were sent. Nothing is cached, so each call sends a
 * request.
 */
import type { Result } from 'neverthrow';
import { attempt } from 'sarvo_http';
import {
  type EnumerationItem,
  type EnumerationList,
  Failure,
  type IEnumerationsRepository,
  type Logger,
  type TypeEnumeration,
} from 'sarvo_shared_core';
import type { EnumerationResponse, EnumerationsApi } from 'selfcareapi/enumerations';

/** Lists that the back-end keeps and the app knows. */
type ListName = TypeEnumeration & EnumerationResponse['enumerationType'];

export class EnumerationsRepository implements IEnumerationsRepository {
  readonly #api: EnumerationsApi;
  readonly #logger: Logger;

  constructor(api: EnumerationsApi, logger: Logger) {
    this.#api = api;
    this.#logger = logger;
  }

  /**
   * Arrow fields keep their this, so a method can be handed over on its own.
   */
  getBlogPostsCategories = () => this.#getSorted('blogPostsCategories');
  getCommunicationChannels = () => this.#getSorted('communicationChannels');
  getFeedbackCategories = () => this.#getSorted('generalFeedbackCategories');
  getFeedbackFlows = () => this.#getSorted('feedbackFlows');
  getPromosCategories = () => this.#get('promoCategories');
  getInboxMessageCategories = () => this.#get('inboxMessageCategories');
  getDeeplinkDomainsWhitelist = () => this.#get('deeplinkDomainWhitelist');

  #get(enumerationType: ListName): Promise<Result<EnumerationList, Failure<'unexpected'>>> {
    return attempt(
      async () => {
        // The defaults describe an empty first page, for a reply that leaves the paging out.
        const {
          page = 1,
          pageSize = 0,
          totalCount = 0,
          items,
        } = await this.#api.enumerationsListEnumerationTypeGet({ enumerationType });
        // Missing items stay undefined and don't become an empty list. The mapping runs inside
        // attempt, so a malformed reply ends as a failure as well.
        return { page, pageSize, totalCount, items: items?.map((item) => toItem(item, enumerationType)) };
      },
      {
        unexpected: Failure('unexpected'),
        logger: this.#logger,
        message: 'Unexpected error in enumerations repository',
      },
    );
  }

  async #getSorted(enumerationType: ListName): Promise<Result<EnumerationList, Failure<'unexpected'>>> {
    const list = await this.#get(enumerationType);
    // An item without an order counts as 0: orders 3, none, 1 come out as none, 1, 3. The sort is
    // stable, so equal orders keep the back-end's sequence.
    const order = ({ order = 0 }: EnumerationItem) => order;
    return list.map(({ items, ...page }) => ({
      ...page,
      items: items?.toSorted((a, b) => order(a) - order(b)),
    }));
  }
}

/**
 * The first icon gives both icon and imageUrl, whatever its tags; the pictogram is the first icon
 * tagged for it, and stays undefined if there is none.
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
