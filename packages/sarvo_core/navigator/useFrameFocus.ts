import { type RefObject, useEffect, useLayoutEffect, useRef } from 'react';
import { focusLeft } from './focusLeft.ts';
import { keepFocus } from './keepFocus.ts';
import { moveAmongPeers } from './moveAmongPeers.ts';
import { pressTab } from './pressTab.ts';

/** Gives the focus back to what had it when the frame was covered, or else to the name of what it shows. */
export function useFrameFocus(frame: RefObject<HTMLElement | null>, isCovered: boolean): void {
  const lastFocused = useRef<Element | null>(null);
  const awaitsName = useRef(false);
  const isInFront = useRef(!isCovered);

  useLayoutEffect(() => {
    const element = frame.current;
    if (element === null) return;
    isInFront.current = !isCovered;
    if (isCovered) {
      const veiled = element.querySelector('[inert]');
      const last = (veiled && focusLeft.get(veiled)) ?? document.activeElement;
      lastFocused.current = element.contains(last) ? last : null;
      return;
    }
    // The page comes back into sight only after this commit, and what is out of sight takes no focus.
    const request = requestAnimationFrame(() => {
      if (element.contains(document.activeElement)) return;
      const last = lastFocused.current;
      if (last instanceof HTMLElement && last.isConnected) last.focus({ preventScroll: true });
      // It may be disabled by now.
      if (!element.contains(document.activeElement)) awaitsName.current = !focusName(element);
    });
    return () => cancelAnimationFrame(request);
  }, [frame, isCovered]);

  useEffect(() => {
    const element = frame.current;
    if (element === null) return;
    let focused: Element | null = null;
    const onFocusIn = () => {
      focused = document.activeElement;
      // Browsers take a card for seen that only peeps in from the side.
      if (focused instanceof HTMLElement && focused.tabIndex >= 0 && focused.matches(':focus-visible'))
        focused.scrollIntoView({ block: 'nearest', inline: 'nearest' });
    };
    // A step may give way to the next on the same screen, and takes the focus with it.
    const observer = new MutationObserver((changes) => {
      for (const { type, target } of changes) {
        const isGreyed = type === 'attributes' && target instanceof HTMLButtonElement && target.disabled;
        if (isGreyed && target === document.activeElement) keepFocus(target);
      }
      const isLost = focused?.isConnected === false && document.activeElement === document.body;
      const isUntold = awaitsName.current && document.activeElement === element;
      if ((isLost || isUntold) && isInFront.current) awaitsName.current = !focusName(element);
    });
    // Some browsers take the focus from a grey button before they tell that it is one.
    const onFocusOut = ({ target, relatedTarget }: FocusEvent) => {
      if (target instanceof HTMLButtonElement && target.disabled && relatedTarget === null) keepFocus(target);
    };
    const onMouseDown = () => {
      awaitsName.current = false;
    };
    const onKeyDown = (event: KeyboardEvent) => {
      if (!isInFront.current) return;
      if (event.key === 'Tab') passStillAreas(element);
      if (!element.contains(document.activeElement)) return;
      moveAmongPeers(event);
      pressTab(event);
    };
    element.addEventListener('focusin', onFocusIn);
    element.addEventListener('focusout', onFocusOut);
    element.addEventListener('mousedown', onMouseDown);
    window.addEventListener('keydown', onKeyDown, { capture: true });
    observer.observe(element, { childList: true, subtree: true, attributeFilter: ['disabled'] });
    return () => {
      element.removeEventListener('focusin', onFocusIn);
      element.removeEventListener('focusout', onFocusOut);
      element.removeEventListener('mousedown', onMouseDown);
      window.removeEventListener('keydown', onKeyDown, { capture: true });
      observer.disconnect();
    };
  }, [frame]);
}

/** Screen readers say where the customer is now: the title, or the dialog. Until there is one, the frame has the focus. */
function focusName(frame: HTMLElement): boolean {
  const name = frame.querySelector<HTMLElement>('[role="dialog"], h1');
  if (name !== null) {
    name.tabIndex = -1;
    name.style.outline = 'none';
    name.focus({ preventScroll: true });
    if (document.activeElement === name) return true;
  }
  if (document.activeElement !== frame) frame.focus({ preventScroll: true });
  return false;
}

/** The keyboard has to reach what scrolls. While all of it is in view, it would only be one more stop. */
function passStillAreas(frame: HTMLElement): void {
  for (const area of frame.querySelectorAll<HTMLElement>('div[tabindex]:not([role])')) {
    if (!/auto|scroll/.test(getComputedStyle(area).overflow)) continue;
    const scrolls = area.scrollHeight > area.clientHeight + 1 || area.scrollWidth > area.clientWidth + 1;
    area.tabIndex = scrolls ? 0 : -1;
  }
}
