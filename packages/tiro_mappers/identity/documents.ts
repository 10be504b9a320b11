/*
 * Maps the replies of the identity document steps: the name on file, the document types on offer,
 * a validity check and the text read from a document image. Fields are largely copied and may be
 * absent. The list of document types and the OCR image id must be there, or the mapping fails with
 * a MappingError.
 */
import type {
  CustomerNameInfo,
  DocOcrResponse,
  DocValidateResponse,
  PifNameResponse,
} from 'selfcareapi/biometrics';
import type { DocumentType, VariableDocTypeResponse } from 'selfcareapi/biometricVariables';
import type {
  CustomerNameInfoModel,
  DocumentOcrResponse,
  DocumentTypeItem,
  DocumentTypeModel,
  DocValidityResponseModel,
  PifFullNameResponseModel,
} from 'tiro_domain';
import { mapper } from '../mapping/mapper.ts';
import { copy, nested, required, requiredEach } from '../mapping/rules.ts';
import { place } from './places.ts';

const name = mapper<CustomerNameInfo, CustomerNameInfoModel>({
  firstName: copy,
  middleName: copy,
  lastName: copy,
});

export const PifFullnameResponseMapper = mapper<PifNameResponse, PifFullNameResponseModel>({
  data: nested(name),
  statusCode: copy,
  statusMessage: copy,
});

const documentType = mapper<DocumentType, DocumentTypeItem>({
  templateIds: copy,
  documentType: copy,
  documentName: copy,
  documentIcon: copy,
  isOcr: copy,
  documentSide: copy,
  regExp: copy,
  lengthMax: copy,
});

/**
 * A missing list fails, an empty one passes.
 */
export const DocumentTypeResponseMapper = mapper<VariableDocTypeResponse, DocumentTypeModel>({
  documents: requiredEach(documentType),
});

export const DocValidityResponseMapper = mapper<DocValidateResponse, DocValidityResponseModel>({
  valid: copy,
  status: copy,
  message: copy,
});

/**
 * A region, district or town may be absent, but one that came without its code or value fails the
 * whole reply.
 */
export const DocOcrMapper = mapper<DocOcrResponse, DocumentOcrResponse>({
  imageId: required,
  idNumber: copy,
  fullName: copy,
  dateOfBirth: copy,
  issDate: ({ dateOfIssue }) => dateOfIssue,
  expDate: ({ dateOfExpiration }) => dateOfExpiration,
  region: place,
  district: place,
  town: place,
  gender: copy,
  houseNumber: copy,
  statusCode: copy,
  statusMessage: copy,
});
