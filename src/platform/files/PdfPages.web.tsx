import type { PDFDocumentProxy } from 'pdfjs-dist';
import { useEffect, useEffectEvent, useRef, useState, type CSSProperties, type ReactNode } from 'react';
import { zoomScrolling } from '@/platform/pictures/zoomScrolling';
import { drawPdfPage } from './drawPdfPage';
import type { PdfPagesProps } from './PdfPages';

const brokenFile = new Set(['InvalidPDFException', 'PasswordException']);

interface PageProps {
  pdf: PDFDocumentProxy;
  number: number;
  zoom: number;
  /** The shape of the first page, used until this one is drawn. */
  shape: string;
  broken: ReactNode;
}

function Page({ pdf, number, zoom, shape, broken }: PageProps) {
  const [isBroken, setIsBroken] = useState(false);
  const place = useRef<HTMLDivElement>(null);
  useEffect(() => {
    const element = place.current;
    if (!element) return;
    let isNear = false;
    const draw = async () => {
      const canvas = await drawPdfPage(pdf, number, element.clientWidth);
      if (!isNear) return;
      element.style.aspectRatio = `${canvas.width} / ${canvas.height}`;
      element.replaceChildren(canvas);
    };
    const look = ([entry]: IntersectionObserverEntry[]) => {
      isNear = entry?.isIntersecting ?? false;
      if (isNear) draw().catch(() => setIsBroken(isNear)); // an error after the document was closed doesn't count
      else element.replaceChildren();
    };
    const observer = new IntersectionObserver(look, { root: element.closest('[data-pages]'), rootMargin: '50%' });
    observer.observe(element);
    return () => {
      isNear = false;
      observer.disconnect();
    };
  }, [pdf, number, zoom]);
  const paper: CSSProperties = { aspectRatio: shape, marginBottom: '2%', background: '#fff' };
  if (isBroken) return <div key="broken" style={{ ...paper, display: 'flex', flexDirection: 'column', justifyContent: 'center' }}>{broken}</div>;
  return <div ref={place} style={paper} />;
}

const loadReader = () => import('./pdfReader');

export function PdfPages({ address, onReady, onFail, broken }: PdfPagesProps) {
  const scroller = useRef<HTMLDivElement>(null);
  const content = useRef<HTMLDivElement>(null);
  const [read, setRead] = useState<{ pdf: PDFDocumentProxy; shape: string }>();
  const [zoom, setZoom] = useState(1);
  const ready = useEffectEvent(onReady);
  const fail = useEffectEvent(onFail);

  useEffect(() => {
    let isOpen = true;
    let close = () => {};
    const load = async () => {
      const { readPdf } = await loadReader();
      if (!isOpen) return;
      const reading = readPdf(address);
      close = () => void reading.destroy();
      const pdf = await reading.promise;
      const { width, height } = (await pdf.getPage(1)).getViewport({ scale: 1 });
      setRead({ pdf, shape: `${width} / ${height}` });
      ready();
    };
    load().catch((error: unknown) => {
      if (isOpen) fail(error instanceof Error && brokenFile.has(error.name));
    });
    return () => {
      isOpen = false;
      close();
    };
  }, [address]);

  useEffect(() => (scroller.current && content.current ? zoomScrolling(scroller.current, content.current, setZoom) : undefined), []);

  return (
    <div
      ref={scroller}
      data-pages=""
      tabIndex={0}
      style={{ position: 'absolute', inset: 0, maxWidth: 900, marginInline: 'auto', overflow: 'auto', touchAction: 'pan-x pan-y' }}
    >
      <div ref={content} style={{ display: 'flex', minHeight: '100%', flexDirection: 'column', justifyContent: 'center' }}>
        <div style={{ paddingTop: '20%' }} />
        {read && Array.from({ length: read.pdf.numPages }, (_none, index) => <Page key={index} number={index + 1} zoom={zoom} broken={broken} {...read} />)}
      </div>
    </div>
  );
}
