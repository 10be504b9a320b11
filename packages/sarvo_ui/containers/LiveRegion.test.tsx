/*
 * Runs a `LiveRegion` in a dialog under a real navigator, and records what it announces as a lock
 * screen comes and goes.
 */
import { act, render } from '@testing-library/react';
import { useState } from 'react';
import { AccessibilityInfo, Platform } from 'react-native';
import { NavigatorView, SarvoNavigator, sarvoRoute } from 'sarvo_core';
import { expect, test, vi } from 'vitest';
import { LiveRegion } from './LiveRegion.tsx';

test('an iPhone says nothing of a page below the lock screen, and tells what is new once it is seen', async () => {
  vi.spyOn(Platform, 'OS', 'get').mockReturnValue('ios');
  const said = vi.spyOn(AccessibilityInfo, 'announceForAccessibility').mockReturnValue();
  const page = (type: string) => sarvoRoute({ module: 'Test', type, routeName: type, child: () => null });
  const navigator = new SarvoNavigator([page('Home'), page('LockScreen')]);
  void navigator.pushTyped({ package: 'Test', screen: 'Home' });
  // Replaced by the state setter once `Instalment` is drawn, so that the test can change the text
  // from outside.
  let tell = (_text: string) => {};
  function Instalment() {
    const [text, setText] = useState<string>();
    tell = setText;
    return <LiveRegion text={text} />;
  }
  void navigator.showDialog(() => <Instalment />);
  render(<NavigatorView navigator={navigator} />);
  await act(async () => tell('1.035.000 ₫'));
  await act(async () => void navigator.pushTyped({ package: 'Test', screen: 'LockScreen' }));
  await act(async () => tell('2.090.000 ₫'));
  expect(said.mock.calls).toEqual([['1.035.000 ₫']]);
  // The second amount came while the region was covered, and was not noted as told. After the pop
  // it still differs from the first, so it is announced now.
  await act(async () => navigator.pop());
  expect(said).toHaveBeenLastCalledWith('2.090.000 ₫');
});
