import { lazy, Suspense, useState } from 'react';
import type { PickedFile } from './PickedFile';

const PdfCover = lazy(async () => ({ default: (await import('./PdfCover')).PdfCover }));

interface Wish {
  address: string;
  answer: (picture?: PickedFile) => void;
}

/** Gives a picture of a PDF's first page, or nothing where that can't be drawn. The caller puts the `stage` into its view. */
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
      setTimeout(answer, 10_000); // the caller may have left the screen, and some documents never load
    });
  const stage = wishes.map(({ address, answer }) => (
    <Suspense key={address}>
      <PdfCover address={address} onDone={answer} />
    </Suspense>
  ));
  return { draw, stage };
}
