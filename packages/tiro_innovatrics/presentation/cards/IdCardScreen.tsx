/*
 * Passes the journey to CardReader and, when that hands over a card, shows CardDetails, which
 * closes the entry on confirmation. A card that comes without a document counts as confirmed and
 * has no number pattern.
 */
import { useEntry } from 'sarvo_core';
import type { InnovatricsIdCardArguments } from 'tiro_domain';
import { CardDetails } from '../details/CardDetails.tsx';
import { CardReader } from './CardReader.tsx';

/** The customer photographs their identity card, and confirms what stands on it. */
export function IdCardScreen(journey: InnovatricsIdCardArguments) {
  const { close } = useEntry();
  return (
    <CardReader {...journey}>
      {({ card, document, retake }) => (
        <CardDetails
          card={card}
          journey={journey}
          isConfirmed={document === undefined}
          numberPattern={document?.regExp}
          onConfirmed={close}
          onRetake={retake}
        />
      )}
    </CardReader>
  );
}
