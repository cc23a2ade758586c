/** A WAV file of 16-bit samples. */
export function wavFile(
  samples: Uint8Array[],
  sampleRate: number,
  channels: number,
): Uint8Array<ArrayBuffer> {
  const length = samples.reduce((sum, { byteLength }) => sum + byteLength, 0);
  const file = new Uint8Array(44 + length);
  const header = new DataView(file.buffer);
  const name = (at: number, text: string) => file.set(new TextEncoder().encode(text), at);
  name(0, 'RIFF');
  // The size leaves out the first 8 bytes, the name and this number: 44 + length - 8. All numbers
  // here are little-endian, hence each `true`.
  header.setUint32(4, 36 + length, true);
  name(8, 'WAVEfmt ');
  header.setUint32(16, 16, true);
  header.setUint16(20, 1, true);
  header.setUint16(22, channels, true);
  header.setUint32(24, sampleRate, true);
  // Bytes per second, at 2 bytes a sample: 16000 samples on one channel make 32000.
  header.setUint32(28, sampleRate * channels * 2, true);
  header.setUint16(32, channels * 2, true);
  header.setUint16(34, 16, true);
  name(36, 'data');
  header.setUint32(40, length, true);
  let at = 44;
  for (const part of samples) {
    file.set(part, at);
    at += part.byteLength;
  }
  return file;
}
