export { isMissingCode } from './errors/isMissingCode.ts';
export { keepAskingForCode } from './routes/codeLoader';
export { reloadPage } from './routes/reloadPage';
