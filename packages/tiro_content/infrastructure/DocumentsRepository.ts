import { languageTag, Messages } from 'sarvo_l10n';
import type { EnumerationItem, Logger } from 'sarvo_shared_core';
import type {
  DocumentListPaginatedV2Response,
  DocumentV2Api,
  TextDocumentV2Dto,
} from 'selfcareapi/contentDocuments';
import type { EnumerationsApi } from 'selfcareapi/enumerations';
import type { UserV2Api } from 'selfcareapi/userProfiles';
import type { TextDocument } from '../domain/TextDocument.ts';
import type { UserDocument } from '../domain/UserDocument.ts';
import { attemptContent, type Content } from './attemptContent.ts';

export type FaqTopic = Pick<EnumerationItem, 'id' | 'title' | 'key' | 'imageUrl'>;

/** Documents are kept by language tag: "vi-VN". */
const inLanguage = () => ({ contentLanguage: languageTag(Messages.locale) });
const faqs = () => ({ category: 'faq', ...inLanguage() }) as const;
const pageSize = 100;
const mostTopFaqs = 10;

interface DocumentServices {
  readonly documents: DocumentV2Api;
  readonly enumerations: EnumerationsApi;
  readonly profiles: UserV2Api;
  readonly logger: Logger;
}

/** The lender's published texts, in the app's language, and the customer's own documents. */
export class DocumentsRepository {
  readonly #services: DocumentServices;

  constructor(services: DocumentServices) {
    this.#services = services;
  }

  /** Groups that hold questions. */
  getFaqCategories = (): Content<readonly TextDocument[]> =>
    this.#attempt(async () => {
      const [categories, holdsQuestions] = await Promise.all([
        this.#services.documents.v2DocumentsCategoriesCategoryGet(faqs()),
        this.#getFilledCategories(),
      ]);
      return toDocuments(categories).filter(({ subCategoryId }) => holdsQuestions(subCategoryId));
    });

  /** The same groups as the help centre shows them, with pictures. */
  getFaqTopCategories = (): Content<readonly FaqTopic[]> =>
    this.#attempt(async () => {
      const [{ items = [] }, holdsQuestions] = await Promise.all([
        this.#services.enumerations.enumerationsListEnumerationTypeGet({
          enumerationType: 'faqSubCategories',
        }),
        this.#getFilledCategories(),
      ]);
      return items
        .map(({ id = '', title = '', key, icons }) => ({ id, title, key, imageUrl: icons?.[0]?.url ?? '' }))
        .filter(({ id }) => holdsQuestions(id));
    });

  getTopFaqs = (): Content<readonly TextDocument[]> =>
    this.#attempt(async () =>
      toDocuments(await this.#services.documents.v2DocumentsCategoryHighlightedGet(faqs())).slice(
        0,
        mostTopFaqs,
      ),
    );

  /** All questions of a group, however many pages they fill. */
  getFaqDocuments = (subCategoryId: string): Content<readonly TextDocument[]> =>
    this.#attempt(async () => {
      const getPage = (page: number) =>
        this.#services.documents.v2DocumentsCategoriesCategoryGet({
          ...faqs(),
          page,
          pageSize,
          subCategoryId,
        });
      const first = await getPage(1);
      const pages = Math.ceil((first.totalCount ?? 0) / pageSize);
      const others = Array.from({ length: Math.max(pages - 1, 0) }, (_, index) => getPage(index + 2));
      return [first, ...(await Promise.all(others))].flatMap(toDocuments);
    });

  searchFaqCategories = (search: string): Content<readonly TextDocument[]> =>
    this.#attempt(async () =>
      toDocuments(
        await this.#services.documents.v2DocumentsCategoriesCategoryGet({ ...faqs(), search, pageSize: 50 }),
      ),
    );

  getDocumentById = (key: string): Content<TextDocument> =>
    this.#attempt(async () =>
      toDocument(await this.#services.documents.v2DocumentsDetailKeyGet({ key, ...inLanguage() })),
    );

  getUserProfileDocuments = (): Content<readonly UserDocument[]> =>
    this.#attempt(async () => {
      const { documents = [] } = await this.#services.profiles.v2UserProfilesDocumentsGet({});
      return documents.map(({ title = '', path = '', textKey = '', type }) => ({
        title,
        path,
        textKey,
        type,
      }));
    });

  /** Where that can't be told, every group passes: an empty one does less harm than none at all. */
  async #getFilledCategories(): Promise<(id: string) => boolean> {
    const filled = await this.#attempt(() =>
      this.#services.documents.v2DocumentsCategorySubcategoriesGet(faqs()),
    );
    return (id) => filled.isErr() || (filled.value.items ?? []).includes(id);
  }

  #attempt<T>(call: () => Promise<T>): Content<T> {
    return attemptContent(this.#services.logger, 'documents', call);
  }
}

const toDocuments = ({ items = [] }: DocumentListPaginatedV2Response) => items.map(toDocument);

function toDocument(dto: TextDocumentV2Dto): TextDocument {
  const { id = '', localizedTitle: title = '', localizedText: text = '', subCategoryId = '' } = dto;
  return { id, title, text, subCategoryId };
}
