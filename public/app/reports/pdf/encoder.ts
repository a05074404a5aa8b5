// A worker: it answers a picture with its JPEG.

const QUALITY = 0.86;

async function encode(picture: ImageBitmap): Promise<Blob> {
  const canvas = new OffscreenCanvas(picture.width, picture.height);
  canvas.getContext('bitmaprenderer')!.transferFromImageBitmap(picture);
  return await canvas.convertToBlob({ type: 'image/jpeg', quality: QUALITY });
}

addEventListener('message', ({ data }) => encode(data).then(jpeg => postMessage(jpeg), reportError));
