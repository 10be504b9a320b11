/*
 * Gathers the element types that loan forms share into one list, and ties those that appear on
 * screen to the view that draws them. Types that stand alone in the list get no view here.
 * Importing this module also loads the modules of all these views, because the imports are static.
 */
import { renderer } from 'dynamic_forms/rendering';
import { AccountVerification } from './domain/elements/AccountVerification.ts';
import {
  AdditionalDocumentSelectionItem,
  AdditionalDocuments,
} from './domain/elements/AdditionalDocuments.ts';
import { Address } from './domain/elements/Address.ts';
import { CodeListItem } from './domain/elements/CodeListItem.ts';
import { CodeValue } from './domain/elements/CodeValue.ts';
import { HealthPackageNominee } from './domain/elements/HealthPackageNominee.ts';
import { Image } from './domain/elements/Image.ts';
import { LocalizedText, LocalizedTextItem } from './domain/elements/LocalizedText.ts';
import { OtpFlow } from './domain/elements/OtpFlow.ts';
import { PosSelection } from './domain/elements/PosSelection.ts';
import { DemoWaitingForm, UpdateableBase, WaitingForm } from './domain/elements/WaitingForm.ts';
import { IdCard, IdCardAdditionalDetails, PanCard } from './domain/idCard/IdCard.ts';
import type { LoanElement } from './domain/LoanElements.ts';
import { Selfie } from './domain/selfie/Selfie.ts';
import { AccountVerificationView } from './presentation/accountVerification/AccountVerificationView.tsx';
import { AdditionalDocumentsView } from './presentation/additionalDocuments/AdditionalDocumentsView.tsx';
import { IdCardView } from './presentation/idCard/IdCardView.tsx';
import { OtpFlowView } from './presentation/otpFlow/OtpFlowView.tsx';
import { PosSelectionView } from './presentation/pos/PosSelectionView.tsx';
import { SelfieView } from './presentation/selfie/SelfieView.tsx';
import { DemoWaitingFormView } from './presentation/waiting/DemoWaitingFormView.tsx';
import { WaitingFormView } from './presentation/waiting/WaitingFormView.tsx';

/**
 * A type with a view goes through `renderer`; one that only carries data or serves as a base is
 * listed as it is. HealthPackageNominee and PanCard get a view that draws nothing. sectionsOf
 * leaves out the same two, so a customer is not held up by a part that can't be seen: change both
 * places together.
 */
export const sharedElements: readonly LoanElement[] = [
  AdditionalDocumentSelectionItem,
  Address,
  CodeListItem,
  CodeValue,
  IdCardAdditionalDetails,
  Image,
  LocalizedText,
  LocalizedTextItem,
  UpdateableBase,
  renderer(AccountVerification, AccountVerificationView),
  renderer(AdditionalDocuments, AdditionalDocumentsView),
  renderer(DemoWaitingForm, DemoWaitingFormView),
  renderer(HealthPackageNominee, () => null),
  renderer(IdCard, IdCardView),
  renderer(OtpFlow, OtpFlowView),
  renderer(PanCard, () => null),
  renderer(PosSelection, PosSelectionView),
  renderer(Selfie, SelfieView),
  renderer(WaitingForm, WaitingFormView),
];
