import { type JsonValue, NumberToken } from 'sarvo_http';

const secrets = [
  /^(authorization|password|pin|code|token|otp|cvv|pan)$/,
  /(Password|Pin|Token|Secret|Otp|Cvv|CardNumber)$/,
  /_(password|pin|token|secret|otp)$/,
  /phone|cookie/i,
];

/** A copy of a request's or reply's part that others may read. */
export function withoutSecrets(value: unknown): JsonValue {
  const mask = (key: string, field: unknown) => {
    if (secrets.some((secret) => secret.test(key))) return '***';
    return field instanceof NumberToken ? field.text : field;
  };
  return JSON.parse(JSON.stringify(value ?? null, mask));
}
