/** Browsers have no such thing. */
export async function setSecureWindow(_isSecure: boolean): Promise<void> {}
