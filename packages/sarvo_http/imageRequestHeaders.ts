/** What pictures are asked for with, wherever a screen loads one. */
export const imageRequestHeaders = {
  accept: 'image/png,image/svg+xml,image/*;q=0.8,*/*;q=0.5',
  'user-agent': 'UA:Velmora;Media;',
} as const;
