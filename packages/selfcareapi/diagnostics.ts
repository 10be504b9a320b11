import { type ApiClient, defineApi, file, post, required, text } from 'sarvo_api';

export const DiagnosticsApi = defineApi('DiagnosticsApi', 'tiro_api_zud', {
  diagnosticsLogPost: post('/diagnostics/log', {
    parts: { deviceId: required(text), logFile: required(file) },
  }),
});
export type DiagnosticsApi = ApiClient<typeof DiagnosticsApi>;
