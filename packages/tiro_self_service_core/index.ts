export { keepGatewayAnswer } from './gateway/gatewayAnswer.ts';
export { TiroSelfServiceCore } from './TiroSelfServiceCore.ts';
