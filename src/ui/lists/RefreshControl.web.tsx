import { useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react';
import { ActivityIndicator } from 'react-native';
import { theme } from '@/platform/config';
import { watchPull } from '@/platform/lists/watchPull.web';
import { useLanguage } from '@/texts/LanguageContext';
import { Icon } from '@/ui/icons/Icon';

/** How far the finger has to pull. The spinner follows it half of the way. */
const enough = 120;

interface Props {
  refreshing: boolean;
  onRefresh?: () => unknown;
  /** A scroll view adds itself here; any other scrolling element can be wrapped. */
  children?: ReactNode;
}

export function RefreshControl({ refreshing, onRefresh, children }: Props) {
  const { init } = useLanguage();
  const area = useRef<HTMLDivElement>(null);
  const [pulled, setPulled] = useState(0);
  const release = useEffectEvent(() => {
    setPulled(0);
    if (pulled >= enough && !refreshing) onRefresh?.();
  });
  useEffect(() => (area.current ? watchPull(area.current, setPulled, () => release()) : undefined), []);

  const way = refreshing ? enough : Math.min(pulled, enough + 40);
  return (
    <div ref={area} className="relative flex min-h-0 flex-1 flex-col overflow-hidden">
      {children}
      <div
        aria-hidden={!refreshing}
        className="pointer-events-none absolute -top-11 left-1/2 -ml-5 flex h-10 w-10 items-center justify-center rounded-full bg-background shadow-card"
        style={{ transform: `translateY(${way / 2}px) rotate(${refreshing ? 0 : way * 2}deg)`, transition: pulled ? 'none' : 'transform 200ms' }}
      >
        {refreshing ? (
          <ActivityIndicator aria-label={init.title} size="small" color={theme.BUTTON_PRIMARY} />
        ) : (
          <Icon name="refresh" color={pulled >= enough ? theme.BUTTON_PRIMARY : theme.ICON_BORDER} />
        )}
      </div>
    </div>
  );
}
