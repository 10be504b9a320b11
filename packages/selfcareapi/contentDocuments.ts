import {
  type ApiClient,
  defineApi,
  get,
  integer,
  listOf,
  model,
  oneOf,
  required,
  type TypeOf,
  text,
} from 'sarvo_api';
import { contentLanguage } from './contentLanguage.ts';

const TextDocumentCategoryType = oneOf('faq');

export const TextDocumentV2Dto = model({
  id: text,
  localizedTitle: text,
  localizedText: text,
  subCategoryId: text,
  version: integer,
});
export type TextDocumentV2Dto = TypeOf<typeof TextDocumentV2Dto>;

export const DocumentListPaginatedV2Response = model({
  page: integer,
  pageSize: integer,
  totalCount: integer,
  items: listOf(TextDocumentV2Dto),
});
export type DocumentListPaginatedV2Response = TypeOf<typeof DocumentListPaginatedV2Response>;

const DocumentSubcategoriesResponse = model({
  items: listOf(text),
});

const ofCategory = {
  path: { category: required(TextDocumentCategoryType) },
  headers: { contentLanguage },
};

export const DocumentV2Api = defineApi('DocumentV2Api', 'tiro_api_zud', {
  v2DocumentsCategoriesCategoryGet: get('/v2/documents/categories/{category}', {
    ...ofCategory,
    query: { page: integer, pageSize: integer, subCategoryId: text, search: text },
    reply: DocumentListPaginatedV2Response,
  }),
  v2DocumentsDetailKeyGet: get('/v2/documents/detail/{key}', {
    headers: { contentLanguage },
    reply: TextDocumentV2Dto,
  }),
  v2DocumentsCategoryHighlightedGet: get('/v2/documents/{category}/highlighted', {
    ...ofCategory,
    reply: DocumentListPaginatedV2Response,
  }),
  v2DocumentsCategorySubcategoriesGet: get('/v2/documents/{category}/subcategories', {
    ...ofCategory,
    reply: DocumentSubcategoriesResponse,
  }),
});
export type DocumentV2Api = ApiClient<typeof DocumentV2Api>;
