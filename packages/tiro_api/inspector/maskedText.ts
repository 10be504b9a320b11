import { NumberToken } from 'sarvo_http';

const secrets = [
  /^(authorization|password|pin|code|token|otp|cvv|pan)$/,
  /(Password|Pin|Token|Secret|Otp|Cvv|CardNumber)$/,
  /_(password|pin|token|secret|otp)$/,
  /phone/i,
];

/** What a developer may read of a request or reply: all but its secrets. */
export function maskedText(value: unknown): string {
  const mask = (key: string, field: unknown) => {
    if (secrets.some((secret) => secret.test(key))) return '***';
    return field instanceof NumberToken ? field.text : field;
  };
  return JSON.stringify(value, mask, 2);
}
