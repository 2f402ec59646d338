import { getIn, type FormikProps } from 'formik';
import { createContext, use, useEffect, useEffectEvent, useRef, useState, type ReactNode } from 'react';
import { View, type ScrollView } from 'react-native';
import { cn } from '@/ui/cn';

const Places = createContext(new Map<string, View>());

interface PlaceProps {
  name: string;
  /** The field ends with an empty line for its error, which is distance enough. */
  keepsLine?: boolean;
  children: ReactNode;
}

/** Marks where the field with this path stands. */
export function FormPlace({ name, keepsLine, children }: PlaceProps) {
  const places = use(Places);
  const place = useRef<View>(null);
  useEffect(() => {
    if (place.current) places.set(name, place.current);
    return () => void places.delete(name);
  }, [places, name]);
  return <View ref={place} className={cn('w-full', keepsLine && '-mb-6')}>{children}</View>;
}

interface Props {
  form: Pick<FormikProps<unknown>, 'errors' | 'isSubmitting' | 'submitCount'>;
  /** The view that scrolls the form. */
  scroll: Pick<ScrollView, 'scrollTo'> | null;
  className: string;
  children: ReactNode;
}

/** The content of a long form. After a save that finds mistakes, it scrolls to the first one. */
export function FormPlaces({ form: { errors, isSubmitting, submitCount }, scroll, className, children }: Props) {
  const [places] = useState(() => new Map<string, View>());
  const content = useRef<View>(null);

  const showFirstError = useEffectEvent(() => {
    let first = Infinity;
    for (const [name, place] of places) {
      if (!content.current || !getIn(errors, name)) continue;
      place.measureLayout(content.current, (_left, top) => {
        if (top >= first) return;
        first = top;
        scroll?.scrollTo({ y: Math.max(top - 16, 0) });
      });
    }
  });
  useEffect(() => {
    if (submitCount > 0 && !isSubmitting) showFirstError();
  }, [submitCount, isSubmitting]);

  return <Places value={places}><View ref={content} className={className}>{children}</View></Places>;
}
