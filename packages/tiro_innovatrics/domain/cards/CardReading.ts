import type { DateTime } from 'sarvo_shared_core';
import type { CodeValueModel, GenderType } from 'tiro_domain';

/** What was read from an identity card. */
export interface DocumentOcrResponse {
  readonly imageId: string;
  readonly idNumber?: string | undefined;
  readonly fullName?: string | undefined;
  readonly dateOfBirth?: DateTime | undefined;
  readonly issDate?: DateTime | undefined;
  readonly expDate?: DateTime | undefined;
  readonly region?: CodeValueModel | undefined;
  readonly district?: CodeValueModel | undefined;
  readonly town?: CodeValueModel | undefined;
  readonly gender?: GenderType | undefined;
  readonly houseNumber?: string | undefined;
  readonly statusCode?: number | undefined;
  readonly statusMessage?: string | undefined;
}

/** The documents that are accepted. */
export interface DocumentTypeModel {
  readonly documents: readonly DocumentTypeItem[];
}

export interface DocumentTypeItem {
  readonly documentType?: string | undefined;
  readonly documentName?: string | undefined;
  readonly documentIcon?: string | undefined;
  /** Read by text recognition. */
  readonly isOcr?: boolean | undefined;
  readonly documentSide?: number | undefined;
  /** What a document number must look like. */
  readonly regExp?: string | undefined;
}

/** What journeys ask for that take nothing else. */
export const usualCard: DocumentTypeItem = { documentType: 'id_card', documentSide: 2, isOcr: true };
