export { PdfDocument } from './domain/PdfDocument.ts';
export { KubPdfViewer, type KubPdfViewerProps } from './presentation/KubPdfViewer.tsx';
