/** The app's line icons: what a pen draws on a field of 24 by 24. */
export const SarvoIcons = {
  add_outline: 'M12 5v14M5 12h14',
  calendar_outline:
    'M5.5 5.5h13a2 2 0 0 1 2 2v11a2 2 0 0 1-2 2h-13a2 2 0 0 1-2-2v-11a2 2 0 0 1 2-2ZM3.5 10h17M8 3.5v4M16 3.5v4',
  checkmark_outline: 'M5 12.5l4.5 4.5L19 7.5',
  chevron_down_outline: 'M6 9.5l6 6 6-6',
  close_circle_outline: 'M12 3.5a8.5 8.5 0 1 0 0 17 8.5 8.5 0 0 0 0-17ZM9 9l6 6M15 9l-6 6',
  eye_off_outline:
    'M4 4l16 16M9.9 5.8A9 9 0 0 1 12 5.5c4 0 7.5 2.3 9.5 6.5a13 13 0 0 1-2.7 3.7M6.2 7.6A12.6 12.6 0 0 0 2.5 12c2 4.2 5.5 6.5 9.5 6.5a9.5 9.5 0 0 0 4.3-1M10 10a3 3 0 0 0 4.1 4.2',
  eye_outline:
    'M2.5 12c2-4.2 5.5-6.5 9.5-6.5s7.5 2.3 9.5 6.5c-2 4.2-5.5 6.5-9.5 6.5S4.5 16.2 2.5 12ZM12 9a3 3 0 1 0 0 6 3 3 0 0 0 0-6Z',
  /** Takes back the last digit of a keypad. */
  keyboard_outline: 'M8.5 5.5H19a2 2 0 0 1 2 2v9a2 2 0 0 1-2 2H8.5L3 12l5.5-6.5ZM11 9.5l5 5M16 9.5l-5 5',
  remove_outline: 'M5 12h14',
  search_outline: 'M10.5 4a6.5 6.5 0 1 0 0 13 6.5 6.5 0 0 0 0-13ZM15.5 15.5l5 5',
} as const;

export type SarvoIconName = keyof typeof SarvoIcons;
