export { PdfDocument } from './infrastructure/PdfDocument.ts';
export { KubPdfViewer } from './presentation/KubPdfViewer.tsx';
