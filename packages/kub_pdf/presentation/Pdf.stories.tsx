/*
 * Shows the viewer in Storybook in its two outcomes: a readable document, and bytes that are none.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { pdf } from '../../../sandbox/selfcare/contracts/pdf.ts';
import { PdfDocument } from '../infrastructure/PdfDocument.ts';
import { KubPdfViewer } from './KubPdfViewer.tsx';

const meta = { title: 'Platform/PDF', parameters: { layout: 'fullscreen' } } satisfies Meta;
export default meta;

const contract = PdfDocument.fromBytes(pdf('Hop dong vay tien mat', 'So 3812345678'));
/**
 * HTML bytes can't be opened as a PDF, so the viewer reports the failure and puts `PdfError` in
 * its place.
 */
const broken = PdfDocument.fromBytes(new TextEncoder().encode('<html>Not found</html>'));

export const Contract: StoryObj = { render: () => <KubPdfViewer document={contract} /> };
export const NoPdf: StoryObj = { render: () => <KubPdfViewer document={broken} /> };
