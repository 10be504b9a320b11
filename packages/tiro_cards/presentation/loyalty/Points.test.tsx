import { screen } from '@testing-library/react';
import { motion, SarvoText } from 'sarvo_ui';
import { openScreen } from 'sarvo_ui_components/testing';
import { expect, test } from 'vitest';
import { Points } from './Points.tsx';

test('who has the phone read out hears how many points, not what their sign looks like', async () => {
  motion.isReadOut = true;
  await openScreen(
    <SarvoText.body2 testID="points">
      <Points>273.109</Points>
    </SarvoText.body2>,
  );
  expect(screen.getByTestId('points').textContent).toBe('273.109\u00a0điểm');
});
