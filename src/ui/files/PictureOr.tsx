import { useState, type ReactNode } from 'react';
import { Picture } from '@/platform/pictures/Picture';

/** A picture that fills its parent. What it surrounds is shown where there is none, or where it can't be loaded. */
export function PictureOr({ address, children }: { address?: string; children: ReactNode }) {
  const [missing, setMissing] = useState<string>();
  return address && address !== missing ? <Picture address={address} onError={() => setMissing(address)} /> : children;
}
