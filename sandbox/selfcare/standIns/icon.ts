/** Shapes on a ground of 64 by 64, drawn as the lender's own icons are. */
export const icon = (shapes: string): string =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 64 64" width="128" height="128">
  <g fill="#FFF2F3" stroke="#E11931" stroke-width="3.5" stroke-linecap="round" stroke-linejoin="round">${shapes}</g>
</svg>`;
