import { type JsonValue, NumberToken } from 'sarvo_http';

/** Names of fields. A code goes to a recipient, and a user name may be a phone number. */
const secrets = [
  /^(authorization|password|pin|code|token|secret|otp|cvv|pan|recipient|username)$/i,
  /(Password|Pin|Token|Secret|Otp|Cvv|CardNumber)$/,
  /_(password|pin|code|token|secret|otp)$/,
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
