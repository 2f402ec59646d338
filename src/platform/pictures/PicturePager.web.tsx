import { useEffectEvent, useLayoutEffect, useRef, useState } from 'react';
import { PagerGestures } from './PagerGestures';
import type { PagerPicture, PicturePagerProps } from './PicturePager';

const filling = { position: 'absolute', inset: 0, width: '100%', height: '100%' } as const;
const unseen = { position: 'absolute', width: 1, height: 1, overflow: 'hidden', clipPath: 'inset(50%)' } as const;

interface PageProps extends PagerPicture, Pick<PicturePagerProps, 'loading' | 'missing'> {
  page: number;
  isCurrent: boolean;
}

function Page({ uri, label, page, isCurrent, loading, missing }: PageProps) {
  const [state, setState] = useState<'loading' | 'shown' | 'missing'>('loading');
  return (
    <div aria-hidden={!isCurrent} style={{ ...filling, left: `${100 * page}%` }}>
      {state === 'loading' && loading}
      {state === 'missing' && missing}
      <img
        data-page={page}
        alt={label}
        src={uri}
        draggable={false}
        onLoad={() => setState('shown')}
        onError={() => setState('missing')}
        style={{ ...filling, objectFit: 'contain', visibility: state === 'missing' ? 'hidden' : 'visible' }}
      />
    </div>
  );
}

/** Pictures to swipe through. Two fingers, a double tap or the wheel zoom; a flick up or down, or a tap beside the picture, closes. */
export function PicturePager({ pictures, firstIndex, onIndexChange, onClose, ...standIns }: PicturePagerProps) {
  const frame = useRef<HTMLDivElement>(null);
  const row = useRef<HTMLDivElement>(null);
  const [index, setIndex] = useState(firstIndex);
  const change = useEffectEvent((next: number) => {
    setIndex(next);
    onIndexChange(next);
  });
  const close = useEffectEvent(onClose);

  useLayoutEffect(() => {
    if (!frame.current || !row.current) return;
    const options = { count: pictures.length, index: firstIndex, onIndexChange: change, onClose: close };
    return new PagerGestures(frame.current, row.current, options).attach();
  }, [pictures.length, firstIndex]);

  return (
    <div ref={frame} style={{ ...filling, overflow: 'hidden', touchAction: 'none' }}>
      <div ref={row} style={filling}>
        {pictures.map((picture, page) =>
          Math.abs(page - index) > 1 ? null : <Page key={page} {...picture} {...standIns} page={page} isCurrent={page === index} />,
        )}
      </div>
      <span role="status" style={unseen}>
        {pictures[index]?.label}
      </span>
    </div>
  );
}
