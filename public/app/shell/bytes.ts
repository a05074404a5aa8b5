/** A call takes only so many arguments. */
const AT_ONCE = 32_768;

/** Standard base64, with padding. */
export function bufB64(buffer: ArrayBuffer): string {
  const bytes = new Uint8Array(buffer);
  let binary = '';
  // Spreading would take the bytes one by one, many times slower.
  for (let at = 0; at < bytes.length; at += AT_ONCE)
    binary += Reflect.apply(String.fromCharCode, null, bytes.subarray(at, at + AT_ONCE));
  return btoa(binary);
}

/** Not by toBlob, which encodes only while the page is idle: on an animated screen that takes seconds. */
export function jpegOf(canvas: HTMLCanvasElement, quality: number): Blob {
  const type = 'image/jpeg';
  const [, base64] = canvas.toDataURL(type, quality).split(',');
  if (!base64) throw new Error('A picture could not be encoded');
  const binary = atob(base64);
  return new Blob([new Uint8Array(binary.length).map((_, i) => binary.charCodeAt(i))], { type });
}
