import { screen } from '@testing-library/react';
import { useState } from 'react';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { expect, test } from 'vitest';
import { L10nTiroHome } from '../../l10n/L10nTiroHome.ts';
import { bottomMenuItems } from './BottomMenuItems.ts';
import { MainView } from './MainView.tsx';

test('a tab is marked before its page is drawn', async () => {
  const marked = () => screen.queryByRole('tab', { selected: true })?.getAttribute('data-testid');
  const markedAsDrawn: unknown[] = [];
  function Loans() {
    markedAsDrawn.push(marked());
    return null;
  }
  const pages = [null, <Loans key="loans" />, null, null].map((content) => ({ content, isKept: false }));
  function Main() {
    const [selectedTab, selectTab] = useState(0);
    return (
      <MainView
        {...{ pages, selectedTab }}
        items={bottomMenuItems(L10nTiroHome)}
        hasBar
        hasShadow
        onTabSelected={selectTab}
        onAssistant={() => {}}
      />
    );
  }
  await openScreen(<Main />);
  await tap(screen.getByTestId('__loansTab__'));
  expect(markedAsDrawn).toEqual(['__loansTab__']);
});
