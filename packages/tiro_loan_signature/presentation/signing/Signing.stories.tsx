/*
 * Shows the document pages and the signature pad in Storybook on fixed data. The read helper
 * builds a DocumentReader with a local loader, opens it on the given names and returns a story
 * that renders DocumentPages on it; the pad's story draws one computed stroke.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { PdfDocument } from 'kub_pdf';
import { err, ok } from 'neverthrow';
import { createRef } from 'react';
import { pdf } from '../../../../sandbox/selfcare/contracts/pdf.ts';
import { DocumentReader } from '../../application/DocumentReader.ts';
import { strokeShape } from '../../domain/consent/strokeShape.ts';
import { ContractDocumentFailure } from '../../domain/signing/ContractDocument.ts';
import { SignPad } from '../consent/SignPad.tsx';
import { DocumentPages } from '../shared/DocumentPages.tsx';

const meta = { title: 'Screens/Signing', parameters: { layout: 'fullscreen' } } satisfies Meta;
export default meta;

function read(documents: readonly string[]): StoryObj {
  // The loader reports failure as an err value and does not throw, so the reader gets a result
  // either way.
  const reader = new DocumentReader<string>(async (name) =>
    name === '' ? err(ContractDocumentFailure.unexpected()) : ok(PdfDocument.fromBytes(pdf(name))),
  );
  // Runs when the module loads, so later renders of a story share one reader and its state.
  reader.open(documents);
  return {
    render: () => (
      <DocumentPages
        reader={reader}
        consent="Tôi đã đọc, hiểu và hoàn toàn đồng ý với hợp đồng trên"
        agreeText="Tôi đồng ý"
        onAgreed={() => {}}
        screenName="story"
      />
    ),
  };
}

export const FirstOfTwo = read(['Điều khoản chung', 'Hợp đồng tín dụng']);
export const OnlyOne = read(['Hợp đồng tín dụng']);
export const NotLoaded = read(['']);

/**
 * Sixty points of a sine curve: x runs from 40 to 276 in steps of 4, y stays between 140 and 260,
 * and time runs from 0 to 944 in steps of 16.
 */
const wave = Array.from({ length: 60 }, (_, index) => ({
  x: 40 + index * 4,
  y: 200 + 60 * Math.sin(index / 5),
  time: index * 16,
}));

export const SignedByHand: StoryObj = {
  render: () => (
    <SignPad
      title="Vui lòng ký tên vào khoảng trống bên dưới"
      keysHint="Bạn cũng có thể ký bằng các phím mũi tên"
      strokes={[strokeShape(wave)]}
      onDrawn={() => {}}
      area={createRef()}
    />
  ),
};
