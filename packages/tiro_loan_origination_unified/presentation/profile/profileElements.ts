import { renderer } from 'dynamic_forms/rendering';
import type { LoanElement } from 'tiro_loan_shared';
import { AddressProof, AddressProofData, DocumentData } from '../../domain/profile/addressProof.ts';
import { ContactData } from '../../domain/profile/contactReferenceV2.ts';
import { EducationSelectionItem } from '../../domain/profile/educationLevel.ts';
import { HousingTypeSelectionItem } from '../../domain/profile/housing.ts';
import { LoanPurposeSelectionItem } from '../../domain/profile/loanPurpose.ts';
import { MaritalStatusSelectionItem } from '../../domain/profile/maritalStatus.ts';
import { AddressProofView } from './AddressProofView.tsx';

/** What the steps of the applicant's profile hold, and what has no step. */
export const profileElements: readonly LoanElement[] = [
  AddressProofData,
  ContactData,
  DocumentData,
  EducationSelectionItem,
  HousingTypeSelectionItem,
  LoanPurposeSelectionItem,
  MaritalStatusSelectionItem,
  renderer(AddressProof, AddressProofView),
];
