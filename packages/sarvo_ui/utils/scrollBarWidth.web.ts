let measured: number | undefined;

/** How much room a page gives to its scroll bar: none where the browser draws that over the page. */
export function scrollBarWidth(): number {
  if (measured === undefined) {
    const box = document.createElement('div');
    box.style.cssText =
      'position: absolute; visibility: hidden; width: 100px; height: 100px; overflow: scroll';
    document.body.append(box);
    measured = box.offsetWidth - box.clientWidth;
    box.remove();
  }
  return measured;
}
