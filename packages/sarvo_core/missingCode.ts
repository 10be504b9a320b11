export { isMissingCode } from './errors/isMissingCode.ts';
export { reloadPage } from './routes/reloadPage';
