import { named, text } from 'sarvo_api';

/** Left out or empty, it becomes the app's own language on the way. */
export const contentLanguage = named('Content-Language', text);
