interface OtpCredential {
  readonly code: string;
}

/** Lets the browser read the next code from a text message, where it can. The customer is asked first. */
export function listenForSmsCode(onCode: (code: string) => void): () => void {
  if (!('OTPCredential' in window)) return () => {};
  const listening = new AbortController();
  const request = { otp: { transport: ['sms'] }, signal: listening.signal };
  navigator.credentials.get(request as CredentialRequestOptions).then(
    (credential) => {
      if (credential) onCode((credential as unknown as OtpCredential).code);
    },
    // Refused, or the code was typed meanwhile.
    () => {},
  );
  return () => listening.abort();
}
