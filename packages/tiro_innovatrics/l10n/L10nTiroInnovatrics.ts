// Written by `npm run l10n` from the catalogues beside it.
import { accessor } from 'sarvo_l10n';

/**
 * These keys type the texts that screens get from useL10n, so a key that isn't listed doesn't
 * compile. A new text belongs in the catalogues, from which the script writes this list.
 */
interface Messages {
  readonly StreetLabel: string;
  readonly additionalDetails: string;
  readonly alertIdCardForm: string;
  readonly alertOldNid: string;
  /**
   * CardPreview reads it as l10n[side], where it labels the picture of the card's back. It is no
   * text for a button that leads back.
   */
  readonly back: string;
  readonly barangay: string;
  readonly cameraAccess: string;
  readonly cameraPermissionDescription: string;
  readonly cityMunicipality: string;
  readonly close: string;
  readonly confirm: string;
  readonly confirmId: string;
  readonly currentAddress: string;
  readonly currentAddressSubtext: string;
  readonly dateBirth: string;
  readonly dateExpiry: string;
  readonly dateIssue: string;
  readonly detailsAlertInstructions: string;
  readonly detailsMatch: string;
  readonly districtLabel: string;
  readonly doeExpired: string;
  readonly edit: string;
  readonly ekycHeaderSelfie: string;
  readonly errMsgTechnicalReasons: string;
  readonly errorMandatory: string;
  readonly faceCutOff: string;
  readonly faceNotAlone: string;
  readonly faceNotSeen: string;
  readonly female: string;
  /**
   * Like back, it is looked up by the side itself, so the key has to be spelt as the CardSide is.
   */
  readonly front: string;
  readonly fullName: string;
  readonly gender: string;
  readonly goToSettings: string;
  readonly grantAccess: string;
  readonly houseLabel: string;
  readonly houseRemarkIdCard: string;
  /**
   * Also takes the place of XXX in idCardInstructionSubheading when the document has no name.
   */
  readonly idCard: string;
  readonly idCardAvoidBlur: string;
  readonly idCardBackInstructionPreview: string;
  readonly idCardCenterImage: string;
  readonly idCardFrontInstructionPreview: string;
  readonly idCardInstruction: string;
  readonly idCardInstructionButton: string;
  readonly idCardInstructionButtonVn: string;
  readonly idCardInstructionDescription: string;
  readonly idCardInstructionDescriptionList: string;
  readonly idCardInstructionShortDescription: string;
  /**
   * CardInstruction replaces each XXX in it with the name of the document, so translations have to
   * keep that mark.
   */
  readonly idCardInstructionSubheading: string;
  readonly idCardMissingCorner: string;
  readonly idCardSelectionHeader: string;
  readonly idCardSelectionSubheader: string;
  readonly idCardVn: string;
  readonly idDocument: string;
  readonly idDocumentCapture: string;
  readonly idNumber: string;
  readonly instruction: string;
  readonly loadingTitle: string;
  readonly male: string;
  readonly nameRemarkIdCard: string;
  readonly no: string;
  readonly notReadNow: string;
  readonly permanentAddress: string;
  readonly picturesAreKept: string;
  readonly picturesNotLoaded: string;
  readonly province: string;
  readonly reachMaximumCapture: string;
  readonly regionLabel: string;
  readonly retake: string;
  readonly retakeDialogContent: string;
  readonly retakeDialogTitle: string;
  readonly retakeId: string;
  readonly reviewId: string;
  /**
   * AddressSearchScreen puts its title in place of each XXX.
   */
  readonly searchAddressHint: string;
  readonly selfie: string;
  readonly selfieInstruction: string;
  readonly selfieInstructionButton: string;
  readonly selfieInstructionCap: string;
  readonly selfieInstructionDescription: string;
  readonly selfieInstructionDescriptionList: string;
  readonly selfieInstructionFacemask: string;
  readonly selfieInstructionGlasses: string;
  readonly selfieInstructionPreview: string;
  readonly selfieInstructionShortDescription: string;
  readonly selfieInstructionSubheading: string;
  readonly selfieNotLoaded: string;
  readonly selfieVn: string;
  readonly streetRemarkIdCard: string;
  readonly tryAgain: string;
  readonly unableToAccessCameraSubtittle: string;
  readonly unableToAccessCameraTittle: string;
  readonly usePhoto: string;
  readonly viewPermissions: string;
  readonly wardLabel: string;
  readonly yes: string;
}

/**
 * Each catalogue stands behind a function, so its import() starts only when that function is
 * called, and a language that nobody asks for isn't loaded.
 */
export const L10nTiroInnovatrics = accessor<Messages>({
  package: 'tiro_innovatrics',
  operations: [],
  catalogues: {
    vi_VN: () => import('./vi_VN.json'),
    // English has a catalogue for each country, here and for ID, IN and PH, so a change to an
    // English text may have to be made four times.
    en_VN: () => import('./en_VN.json'),
    id_ID: () => import('./id_ID.json'),
    en_ID: () => import('./en_ID.json'),
    hi_IN: () => import('./hi_IN.json'),
    en_IN: () => import('./en_IN.json'),
    en_PH: () => import('./en_PH.json'),
  },
});
