export { readCall } from './readCall.ts';
export { type Given, writeReply } from './writeReply.ts';
