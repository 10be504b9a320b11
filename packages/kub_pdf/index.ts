export { PdfDocument } from './infrastructure/PdfDocument.ts';
export { KubPdfViewer, preparePdfViewer } from './presentation/KubPdfViewer.tsx';
