import { fitInside, keepInside, notZoomed, zoomAround, type Point, type Zoom } from './zoom';

interface Options {
  count: number;
  index: number;
  onIndexChange: (index: number) => void;
  onClose: () => void;
}

const largest = 6;
const doubleTap = { scale: 2.5, time: 300 };
/** How far a resting finger may move, in pixels. */
const tremble = 8;
/** The speeds that turn the page and that close the pictures, in pixels a millisecond. */
const flick = { sideways: 0.3, upOrDown: 0.8 };

const still: Point = { x: 0, y: 0 };
const from = (start: Point, end: Point): Point => ({ x: end.x - start.x, y: end.y - start.y });
const length = ({ x, y }: Point) => Math.hypot(x, y);
const middle = ([one = still, other = one]: Point[]): Point => ({ x: (one.x + other.x) / 2, y: (one.y + other.y) / 2 });
const spread = ([one, other]: Point[]) => (one && other ? length(from(one, other)) : 1);
const withinZoom = (scale: number) => Math.max(1, Math.min(largest, scale));

/** Moves a row of pictures by touch, mouse, trackpad and keys. It writes to the elements itself, since React would miss frames. */
export class PagerGestures {
  private index: number;
  private zoom = notZoomed;
  /** How far the row is swiped, or the picture pulled up or down. */
  private offset = still;
  private way: 'unknown' | 'swipe' | 'pull' | 'zoom' = 'unknown';
  private readonly fingers = new Map<number, Point>();
  private start = still;
  private isTap = false;
  private speed = still;
  private movedAt = 0;
  private lastTap = { at: -Infinity, point: still };
  private closing: ReturnType<typeof setTimeout> | undefined;

  constructor(private readonly frame: HTMLElement, private readonly row: HTMLElement, private readonly options: Options) {
    this.index = options.index;
  }

  readonly attach = () => {
    const ending = new AbortController();
    const { signal } = ending;
    this.frame.addEventListener('pointerdown', this.touch, { signal });
    this.frame.addEventListener('pointermove', this.move, { signal });
    this.frame.addEventListener('pointerup', this.lift, { signal });
    this.frame.addEventListener('pointercancel', this.lift, { signal });
    this.frame.addEventListener('wheel', this.wheel, { signal, passive: false });
    document.addEventListener('keydown', this.press, { signal });
    this.draw();
    return () => {
      ending.abort();
      clearTimeout(this.closing);
    };
  };

  private picture = () => this.row.querySelector<HTMLImageElement>(`[data-page="${this.index}"]`);

  private frameSize = () => ({ width: this.frame.clientWidth, height: this.frame.clientHeight });

  private pictureSize() {
    const { naturalWidth: width = 0, naturalHeight: height = 0 } = this.picture() ?? {};
    return width > 0 ? fitInside({ width, height }, this.frameSize()) : this.frameSize();
  }

  /** From the middle of the frame. */
  private pointOf({ clientX, clientY }: MouseEvent): Point {
    const { left, top, width, height } = this.frame.getBoundingClientRect();
    return { x: clientX - left - width / 2, y: clientY - top - height / 2 };
  }

  private draw(smoothly = false) {
    const transition = smoothly ? 'transform 0.25s ease-out' : 'none';
    const { scale, x, y } = this.zoom;
    const row = `translateX(calc(${-100 * this.index}% + ${this.offset.x}px))`;
    const picture = `translate(${x}px, ${y + this.offset.y}px) scale(${scale})`;
    Object.assign(this.row.style, { transition, transform: row });
    Object.assign(this.picture()?.style ?? {}, { transition, transform: picture });
  }

  private zoomTo(zoom: Zoom, smoothly = false) {
    this.zoom = keepInside(zoom, this.pictureSize(), this.frameSize());
    this.draw(smoothly);
  }

  private show(wanted: number) {
    const index = Math.max(0, Math.min(this.options.count - 1, wanted));
    this.offset = still;
    if (index !== this.index) {
      this.zoom = notZoomed;
      this.draw(true);
      this.index = index;
      this.options.onIndexChange(index);
    }
    this.draw(true);
  }

  private touch = (event: PointerEvent) => {
    if (event.button !== 0) return;
    this.frame.setPointerCapture(event.pointerId);
    this.start = this.pointOf(event);
    this.fingers.set(event.pointerId, this.start);
    this.isTap = this.fingers.size === 1;
    this.way = this.isTap && this.zoom.scale === 1 ? 'unknown' : 'zoom';
    this.speed = still;
    this.movedAt = event.timeStamp;
  };

  private move = (event: PointerEvent) => {
    if (!this.fingers.has(event.pointerId)) return;
    const before = [...this.fingers.values()];
    this.fingers.set(event.pointerId, this.pointOf(event));
    const after = [...this.fingers.values()];
    const step = from(middle(before), middle(after));
    const way = from(this.start, this.pointOf(event));
    if (length(way) > tremble) this.isTap = false;
    if (this.way === 'unknown' && !this.isTap) this.way = Math.abs(way.x) > Math.abs(way.y) ? 'swipe' : 'pull';

    const time = Math.max(1, event.timeStamp - this.movedAt);
    this.speed = { x: step.x / time, y: step.y / time };
    this.movedAt = event.timeStamp;

    const { scale, x, y } = this.zoom;
    if (this.way === 'swipe' && this.options.count > 1) this.offset = { x: this.offset.x + step.x, y: 0 };
    if (this.way === 'pull') this.offset = { x: 0, y: this.offset.y + step.y };
    if (this.way === 'zoom') {
      const moved = { scale, x: x + step.x, y: y + step.y };
      this.zoomTo(zoomAround(middle(after), moved, withinZoom((scale * spread(after)) / spread(before))));
    } else {
      this.draw();
    }
  };

  private lift = (event: PointerEvent) => {
    if (!this.fingers.delete(event.pointerId) || this.fingers.size > 0) return;
    const speed = event.type === 'pointercancel' || event.timeStamp - this.movedAt > 100 ? still : this.speed;
    const { x } = this.offset;
    if (this.isTap) this.tap(this.pointOf(event), event.timeStamp);
    else if (this.way === 'pull' && Math.abs(speed.y) > flick.upOrDown) this.options.onClose();
    else if (this.way !== 'zoom') {
      const turns = Math.abs(x) > this.frame.clientWidth / 2 || speed.x * Math.sign(x) > flick.sideways;
      this.show(turns ? this.index - Math.sign(x) : this.index);
    }
  };

  private tap(point: Point, at: number) {
    clearTimeout(this.closing);
    const isSecond = at - this.lastTap.at < doubleTap.time && length(from(this.lastTap.point, point)) < 40;
    this.lastTap = { at: isSecond ? -Infinity : at, point };
    if (isSecond) {
      this.zoomTo(this.zoom.scale > 1 ? notZoomed : zoomAround(point, notZoomed, doubleTap.scale), true);
      return;
    }
    const { width, height } = this.pictureSize();
    const isBeside = Math.abs(point.x) > width / 2 || Math.abs(point.y) > height / 2;
    if (isBeside && this.zoom.scale === 1) this.closing = setTimeout(this.options.onClose, doubleTap.time);
  }

  private wheel = (event: WheelEvent) => {
    event.preventDefault();
    const { deltaX, deltaY, ctrlKey: isPinch, timeStamp } = event;
    const isNew = timeStamp - this.movedAt > 150; // a trackpad goes on rolling for a while
    this.movedAt = timeStamp;
    const { scale, x, y } = this.zoom;
    if (isPinch || Math.abs(deltaY) > Math.abs(deltaX)) {
      this.zoomTo(zoomAround(this.pointOf(event), this.zoom, withinZoom(scale * Math.exp(-deltaY * (isPinch ? 0.01 : 0.002)))));
    } else if (scale > 1) this.zoomTo({ scale, x: x - deltaX, y });
    else if (isNew) this.show(this.index + Math.sign(deltaX));
  };

  private press = ({ key }: KeyboardEvent) => {
    const step = { ArrowLeft: -1, ArrowRight: 1 }[key];
    if (step) this.show(this.index + step);
  };
}
