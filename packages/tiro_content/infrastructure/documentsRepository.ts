/*
 * Reads published texts, FAQ groups and the customer's own documents from three APIs and turns the
 * replies into the app's own shapes. Each method runs inside the shared attempt wrapper, so
 * callers receive a result to check instead of a thrown error. Both lists of FAQ groups pass
 * through one filter, which drops groups without questions. Absent fields become empty strings,
 * except a few that stay undefined.
 */
import type { ServiceLocator } from 'sarvo_core';
import { languageTag, Messages } from 'sarvo_l10n';
import { type EnumerationItem, Logger } from 'sarvo_shared_core';
import {
  type DocumentListPaginatedV2Response,
  DocumentV2Api,
  type TextDocumentV2Dto,
} from 'selfcareapi/contentDocuments';
import { EnumerationsApi } from 'selfcareapi/enumerations';
import { UserV2Api } from 'selfcareapi/userProfiles';
import type { TextDocument } from '../domain/TextDocument.ts';
import type { UserDocument } from '../domain/UserDocument.ts';
import { attemptContent } from './attemptContent.ts';

export type FaqTopic = Pick<EnumerationItem, 'id' | 'title' | 'key' | 'imageUrl'>;

/** Documents are kept by language tag: "vi-VN". */
const inLanguage = () => ({ contentLanguage: languageTag(Messages.locale) });
/**
 * A function, not a constant, so that the language is read anew at each request and follows a
 * change of locale.
 */
const faqs = () => ({ category: 'faq', ...inLanguage() }) as const;
const pageSize = 100;
const mostTopFaqs = 10;

/** The lender's published texts, in the app's language, and the customer's own documents. */
export function documentsRepository(di: ServiceLocator) {
  const documents = di.get(DocumentV2Api);
  const enumerations = di.get(EnumerationsApi);
  const profiles = di.get(UserV2Api);
  const attempt = attemptContent(di.get(Logger), 'documents');
  /** Where that can't be told, every group passes: an empty one does less harm than none at all. */
  const getFilledCategories = async () => {
    // The inner attempt turns a failure into a value, so a failed lookup does not fail the list
    // that waits for it. A reply without items is a success and lets no group pass.
    const filled = await attempt(() => documents.v2DocumentsCategorySubcategoriesGet(faqs()));
    return (id: string) => filled.isErr() || (filled.value.items ?? []).includes(id);
  };
  return {
    /** Groups that hold questions. */
    getFaqCategories: () =>
      attempt<readonly TextDocument[]>(async () => {
        // The two requests run side by side; the filter is applied once both have answered.
        const [categories, holdsQuestions] = await Promise.all([
          documents.v2DocumentsCategoriesCategoryGet(faqs()),
          getFilledCategories(),
        ]);
        return toDocuments(categories).filter(({ subCategoryId }) => holdsQuestions(subCategoryId));
      }),

    /** The same groups as the help centre shows them, with pictures. */
    getFaqTopCategories: () =>
      attempt<readonly FaqTopic[]>(async () => {
        const [{ items = [] }, holdsQuestions] = await Promise.all([
          enumerations.enumerationsListEnumerationTypeGet({
            enumerationType: 'faqSubCategories',
          }),
          getFilledCategories(),
        ]);
        // The first icon serves as the picture; a topic without icons gets an empty address.
        return items
          .map(({ id = '', title = '', key, icons }) => ({ id, title, key, imageUrl: icons?.[0]?.url ?? '' }))
          .filter(({ id }) => holdsQuestions(id));
      }),

    getTopFaqs: () =>
      attempt<readonly TextDocument[]>(async () =>
        toDocuments(await documents.v2DocumentsCategoryHighlightedGet(faqs())).slice(0, mostTopFaqs),
      ),

    /** All questions of a group, however many pages they fill. */
    getFaqDocuments: (subCategoryId: string) =>
      attempt<readonly TextDocument[]>(async () => {
        const getPage = (page: number) =>
          documents.v2DocumentsCategoriesCategoryGet({
            ...faqs(),
            page,
            pageSize,
            subCategoryId,
          });
        const first = await getPage(1);
        // The first page tells the total: 250 questions make ceil(2.5) = 3 pages, so pages 2 and 3
        // follow. A total of 0 or none gives -1 further pages, which Math.max turns into 0.
        const pages = Math.ceil((first.totalCount ?? 0) / pageSize);
        const others = Array.from({ length: Math.max(pages - 1, 0) }, (_, index) => getPage(index + 2));
        // Promise.all keeps the order of the requests, whichever answers first, so questions stay
        // in page order. One failed page fails the whole call.
        return [first, ...(await Promise.all(others))].flatMap(toDocuments);
      }),

    // Asks for a single page of 50; further matches are not fetched.
    searchFaqCategories: (search: string) =>
      attempt<readonly TextDocument[]>(async () =>
        toDocuments(await documents.v2DocumentsCategoriesCategoryGet({ ...faqs(), search, pageSize: 50 })),
      ),

    getDocumentById: (key: string) =>
      attempt<TextDocument>(async () =>
        toDocument(await documents.v2DocumentsDetailKeyGet({ key, ...inLanguage() })),
      ),

    getUserProfileDocuments: () =>
      attempt<readonly UserDocument[]>(async () => {
        // This local name hides the API client of the same name within the method.
        const { documents = [] } = await profiles.v2UserProfilesDocumentsGet({});
        return documents.map(({ title = '', path = '', textKey = '', type }) => ({
          title,
          path,
          textKey,
          type,
        }));
      }),
  };
}
export type DocumentsRepository = ReturnType<typeof documentsRepository>;

const toDocuments = ({ items = [] }: DocumentListPaginatedV2Response) => items.map(toDocument);

function toDocument(dto: TextDocumentV2Dto): TextDocument {
  // Defaults replace undefined but not null.
  const { id = '', localizedTitle: title = '', localizedText: text = '', subCategoryId = '' } = dto;
  return { id, title, text, subCategoryId, version: dto.version };
}
