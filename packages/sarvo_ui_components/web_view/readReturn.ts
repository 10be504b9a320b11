/** For pages that were told where to send the customer back to: what they say then. */
export const readReturn =
  (returnAddress: string) =>
  (link: string): URLSearchParams | undefined => {
    const [address, answer] = link.split('?');
    return address === returnAddress ? new URLSearchParams(answer) : undefined;
  };
