/*
 * Declares a screen that has to be opened with the PDF of a form.
 */
import type { PdfDocument } from 'kub_pdf';
import { type ScreenArguments, screensOf } from 'sarvo_core';

interface PhysicalScanMandateFormArguments extends ScreenArguments {
  readonly form: PdfDocument;
}

export const PaperScreens = {
  PhysicalScanMandateForm:
    screensOf('TiroDirectDebit')<PhysicalScanMandateFormArguments>('PhysicalScanMandateForm'),
};
