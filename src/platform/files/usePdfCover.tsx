import { lazy, Suspense, useState } from 'react';
import type { PickedFile } from './PickedFile';

const PdfCover = lazy(async () => ({ default: (await import('./PdfCover')).PdfCover }));

interface Wish {
  address: string;
  answer: (picture?: PickedFile) => void;
}

/** Draws a picture of a PDF's first page, or returns nothing if it can't. The caller has to draw the `stage`. */
export function usePdfCover() {
  const [wishes, setWishes] = useState<Wish[]>([]);
  const draw = ({ uri: address }: PickedFile) =>
    new Promise<PickedFile | undefined>((resolve) => {
      const answer = (picture?: PickedFile) => {
        resolve(picture);
        setWishes((all) => all.filter((each) => each !== wish));
      };
      const wish = { address, answer };
      setWishes((all) => [...all, wish]);
      setTimeout(answer, 10_000); // the screen may be gone by then, and some documents never load
    });
  const stage = wishes.map(({ address, answer }) => (
    <Suspense key={address}>
      <PdfCover address={address} onDone={answer} />
    </Suspense>
  ));
  return { draw, stage };
}
