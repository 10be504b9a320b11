/*
 * Two end screens of a journey that differ only in type.
 */
import { JourneyEndScreen } from 'sarvo_dynamic_forms/rendering';

export const CancellationScreen = () => <JourneyEndScreen type="cancellation" />;
export const RejectionScreen = () => <JourneyEndScreen type="rejection" />;
