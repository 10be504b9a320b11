/** The highest page so far at its width. */
let highest = { width: 0, height: 0 };

/** Whether what stays in place would leave hardly anything to read, as in a page that is enlarged four times. */
export function isLowWindow(lowest: number): boolean {
  // Unlike the window's height, that of the page doesn't shrink with a keyboard. It has none where nothing is laid out.
  const { clientWidth: width, clientHeight: height } = document.documentElement;
  // On phones, Firefox lets it shrink until 132, also for a page that opens while the keyboard closes.
  const mayHaveKeyboard = width === highest.width && matchMedia('(pointer: coarse)').matches;
  highest = { width, height: mayHaveKeyboard ? Math.max(height, highest.height) : height };
  return highest.height > 0 && highest.height < lowest;
}
