/** Rain fills a hollow in a meadow, which then drains. Runs in the page; gives the film and its first picture. */
export async function film(seconds: number) {
  const canvas = Object.assign(document.createElement('canvas'), { width: 640, height: 360 });
  const brush = canvas.getContext('2d')!;
  const fill = (colour: string, draw: () => void) => {
    brush.fillStyle = colour;
    brush.beginPath();
    draw();
    brush.fill();
  };
  const paint = (part: number) => {
    // Rain grows through the first quarter, holds until 0.35 and is gone at 0.6. At 0.5 the bounds
    // are 1, 2 and 0.4, so rain is 0.4. Without the floor of 0 the value would turn negative after
    // 0.6.
    const rain = Math.max(0, Math.min(1, 4 * part, 2.4 - 4 * part));
    // The square keeps this between 0 and 1. The hollow is fullest near 0.48 and empty from about
    // 0.95, where the inner minimum stops the curve from starting to rise again.
    const water = Math.sin(Math.PI * Math.min(1, part * 1.05)) ** 2;
    fill(`hsl(200 ${45 - 25 * rain}% ${80 - 22 * rain}%)`, () => brush.rect(0, 0, 640, 360));
    fill('#fff2cf', () => brush.arc(60 + 520 * part, 90 - 40 * Math.sin(Math.PI * part), 26, 0, 7));
    fill('#7fa877', () => brush.rect(0, 210, 640, 150));
    fill('#5f8a5c', () => brush.ellipse(320, 262, 250, 58, 0, 0, 7));
    fill('#6fb0c8', () => brush.ellipse(320, 272, 225 * water, 44 * water, 0, 0, 7));
    brush.strokeStyle = `rgba(235,245,250,${0.8 * rain})`;
    for (let drop = 0; drop < 90; drop += 1) {
      const x = (drop * 83) % 660;
      const y = (drop * 131 + part * 6000) % 380;
      brush.strokeRect(x, y, 0.2, 12);
    }
    for (const x of [70, 560]) {
      fill('#6b5244', () => brush.rect(x - 5, 170, 10, 60));
      fill('#4c7a55', () => brush.arc(x, 150, 42, 0, 7));
    }
  };
  paint(0.35);
  const poster = canvas.toDataURL('image/webp', 0.85);
  const recorder = new MediaRecorder(canvas.captureStream(25), { mimeType: 'video/mp4;codecs=avc1.42E01E', videoBitsPerSecond: 250_000 });
  const pieces: Blob[] = [];
  recorder.ondataavailable = ({ data }) => pieces.push(data);
  // This must be set before stop() is called. The recorder hands over its last data before it
  // reports the stop, so the pieces are complete once this resolves.
  const ended = new Promise((resolve) => (recorder.onstop = resolve));
  recorder.start();
  const start = performance.now();
  // Progress follows the clock, not a count of frames, so a slow page paints fewer pictures but
  // the film keeps its length.
  for (let part = 0; part < 1; part = (performance.now() - start) / 1000 / seconds) {
    paint(part);
    await new Promise(requestAnimationFrame);
  }
  recorder.stop();
  await ended;
  const reader = new FileReader();
  reader.readAsDataURL(new Blob(pieces));
  await new Promise((resolve) => (reader.onload = resolve));
  return { poster, film: String(reader.result) };
}
