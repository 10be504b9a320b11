import { cleanup } from '@testing-library/react';
import { Messages } from 'sarvo_l10n';
import { afterEach, beforeAll } from 'vitest';

// As before each screen.
beforeAll(() => Messages.ready());
afterEach(cleanup);
