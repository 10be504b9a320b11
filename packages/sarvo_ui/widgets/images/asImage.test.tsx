/*
 * Checks how `asImage` finds, sizes and tints pictures of a package, and when it falls back to the
 * placeholder, by reading the `img` that the browser variant renders.
 */
import { render, screen } from '@testing-library/react';
import { expect, test } from 'vitest';
import { asImage } from './asImage.tsx';
import { locateAsset, registerPictures } from './assets.ts';

/**
 * Twice as wide as high, so that a height of 30 must give a width of 60. The stroke of "none" is
 * the gap that a tint has to leave alone.
 */
const icon = '<svg viewBox="0 0 40 20"><path fill="#123456" stroke="none" d="M0 0h9"/></svg>';
registerPictures('foo', { 'assets/icon.svg': icon });

const markup = () => decodeURIComponent(screen.getByRole<HTMLImageElement>('img', { hidden: true }).src);

test.each([
  ['packages/foo/assets/icon.svg', undefined],
  ['assets/icon.svg', 'foo'],
])('%s of the package %s is drawn in its own shape', (source, imagePackage) => {
  render(asImage(source, { imagePackage, height: 30, label: 'Icon' }));
  const picture = screen.getByRole<HTMLImageElement>('img', { name: 'Icon' });
  expect([picture.width, picture.height]).toEqual([60, 30]);
  expect(markup()).toContain(icon);
});

test('a tint replaces the colours and leaves gaps open', () => {
  render(asImage('packages/foo/assets/icon.svg', { color: '#E11931', label: 'Icon' }));
  expect(markup()).toContain('<path fill="#E11931" stroke="none"');
});

// No source, an empty one, a path outside the known folders and a picture nobody registered. 100
// is the height used when none is given.
test.each([undefined, '', 'icon.png', 'assets/gone.svg'])('%s shows the placeholder', (source) => {
  render(asImage(source, { testID: 'picture' }));
  expect(screen.getByTestId<HTMLImageElement>('picture').height).toBe(100);
});

test('a path without a package, or too short for one, is kept whole', () => {
  expect(locateAsset('assets/icon.svg')).toEqual({ package: 'tiro_app', name: 'assets/icon.svg' });
  expect(locateAsset('packages/foo.svg')).toEqual({ package: 'tiro_app', name: 'packages/foo.svg' });
});
