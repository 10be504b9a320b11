/*
 * Checks what happens between the tap that changes the tab and the drawing of its page. Both tests
 * keep the selected tab in a small component of their own, in place of the main screen's bloc, and
 * give the view pages made for the occasion.
 */
import { act, screen } from '@testing-library/react';
import { useState } from 'react';
import { Text } from 'react-native';
import { openScreen, tap } from 'sarvo_ui_components/testing';
import { expect, test, vi } from 'vitest';
import { L10nTiroHome } from '../../l10n/L10nTiroHome.ts';
import { bottomMenuItems } from './BottomMenuItems.ts';
import { MainView } from './MainView.tsx';

test('a tab is marked before its page is drawn', async () => {
  const marked = () => screen.queryByRole('tab', { selected: true })?.getAttribute('data-testid');
  // The page notes with each render which tab is marked in the document at that moment. Were it
  // drawn together with the bar, the entry would still name the home tab.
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
  // A single entry also shows that the page was not drawn before the tap.
  expect(markedAsDrawn).toEqual(['__loansTab__']);
});

test('a double tap on what leads to another tab presses nothing there', async () => {
  const openLoan = vi.fn();
  function Main() {
    const [selectedTab, selectTab] = useState(0);
    const contents = [
      <Text key="all" onPress={() => selectTab(1)}>
        All loans
      </Text>,
      <Text key="one" onPress={openLoan}>
        A loan
      </Text>,
    ];
    return (
      <MainView
        pages={contents.map((content) => ({ content, isKept: false }))}
        items={bottomMenuItems(L10nTiroHome)}
        selectedTab={selectedTab}
        hasBar
        hasShadow
        onTabSelected={selectTab}
        onAssistant={() => {}}
      />
    );
  }
  // Both taps are quick ones, however slow the machine is.
  const clock = vi.spyOn(performance, 'now').mockReturnValue(performance.now());
  await openScreen(<Main />);
  // Sends the events by hand, so that the test chooses where each press lands. Wrapped in act, the
  // state changes are drawn before the next click looks for its text.
  const click = (name: string, clientX: number) =>
    act(async () => {
      for (const type of ['mousedown', 'click'])
        screen
          .getByText(name)
          .dispatchEvent(new MouseEvent(type, { bubbles: true, detail: 1, clientX, clientY: 200 }));
    });
  await click('All loans', 100);
  // The same place at the same frozen time: this counts as the second half of a double tap, so the
  // loan that has just appeared there stays closed.
  await click('A loan', 100);
  expect(openLoan).not.toHaveBeenCalled();
  // Still no time has passed, but 200 further to the right it is a tap of its own.
  await click('A loan', 300);
  expect(openLoan).toHaveBeenCalledOnce();
  clock.mockRestore();
});
