/**
 * Computes a sound sample by sample, 8000 bytes for each second, and puts a 44-byte WAV header
 * before it that repeats the rate and the length.
 */
const rate = 8000;

/** Two falling tones as a sound file. */
export function gong(seconds: number) {
  const wave = Buffer.from(Array.from({ length: rate * seconds }, (_none, place) => {
    const time = place / rate;
    const tone = (start: number, pitch: number) => (time < start ? 0 : Math.sin(2 * Math.PI * pitch * time) * Math.exp(-3 * (time - start)));
    // Silence lies at 128. The overlapping tones add up to at most about 1.22, so values stay
    // within roughly 55 to 201 and fit a byte.
    return 128 + Math.round(60 * (tone(0, 660) + tone(0.5, 550)));
  }));
  const head = Buffer.alloc(44);
  head.write('RIFF');
  head.writeUInt32LE(36 + wave.length, 4);
  head.write('WAVEfmt ', 8);
  head.writeUInt32LE(16, 16);
  head.writeUInt16LE(1, 20); // plain samples
  head.writeUInt16LE(1, 22); // one channel
  head.writeUInt32LE(rate, 24);
  head.writeUInt32LE(rate, 28);
  head.writeUInt16LE(1, 32);
  head.writeUInt16LE(8, 34);
  head.write('data', 36);
  head.writeUInt32LE(wave.length, 40);
  return Buffer.concat([head, wave]);
}
