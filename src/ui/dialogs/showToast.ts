import { announce } from '@/platform/frame/announce';

export interface Toast {
  type: 'success' | 'error';
  text: string;
}

let toast: Toast | undefined;
let timer: ReturnType<typeof setTimeout>;

type Host = (toast: Toast | undefined) => void;
const hosts = new Set<Host>();

/** Only the last host shows it, which lies above the others. */
const draw = () => [...hosts].forEach((show, place) => show(place === hosts.size - 1 ? toast : undefined));

/** A short notice that disappears by itself. */
export function showToast(next: Toast) {
  clearTimeout(timer);
  toast = next;
  draw();
  announce(next.text);
  timer = setTimeout(() => {
    toast = undefined;
    draw();
  }, 4000);
}

export function hostToasts(show: Host) {
  hosts.add(show);
  draw();
  return () => {
    hosts.delete(show);
    draw();
  };
}
