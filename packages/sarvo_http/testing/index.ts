export { testClient, testRequest } from './testClient.ts';
