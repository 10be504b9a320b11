/*
 * Checks that the failure page words its heading by the kind of failure noted last: one title for
 * a lost connection, another for everything else.
 */
import { screen } from '@testing-library/react';
import { noteFailure } from 'sarvo_core';
import { openScreen } from 'sarvo_ui_components/testing';
import { expect, test } from 'vitest';
import { initialLoanOriginationUnifiedState } from '../application/LoanOriginationUnifiedState.ts';
import { LoanApplication } from './LoanApplication.tsx';

test.each([
  [true, 'Có vẻ bạn đang ngoại tuyến'],
  [false, 'Đã có lỗi xảy ra'],
])(
  'an application that can’t be opened blames the lender only where it is his fault',
  async (isOffline, title) => {
    // Noted before the screen opens, because the page picks its words while it is drawn and the
    // state itself carries no reason.
    noteFailure(isOffline);
    const act = () => {};
    await openScreen(
      <LoanApplication
        state={{ ...initialLoanOriginationUnifiedState, isError: true }}
        renderers={[]}
        dispatch={act}
        onRetry={act}
        onReport={act}
        onClose={act}
      />,
    );
    expect(screen.getAllByRole('heading').map((it) => it.textContent)).toContain(title);
  },
);
