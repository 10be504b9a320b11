export { PdfDocument } from './infrastructure/PdfDocument.ts';
export { KubPdfViewer, type KubPdfViewerProps } from './presentation/KubPdfViewer.tsx';
