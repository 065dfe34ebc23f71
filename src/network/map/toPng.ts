import { isIOS } from '@/platform/platformDetector';

/** No browser draws more on one canvas, nor a wider one; those of phones and tablets by Apple draw far less. */
const LARGEST_SIDE = 16_000;
const largestArea = () => (isIOS() ? 16_000_000 : 100_000_000);

interface Drawing {
  svg: string;
  width: number;
  height: number;
}

/** A drawing as a picture of pixels: twice as fine as a screen, if it isn't too large for that. */
export async function toPng({ svg, width, height }: Drawing): Promise<Blob> {
  const scale = Math.min(
    2,
    LARGEST_SIDE / Math.max(width, height),
    Math.sqrt(largestArea() / (width * height)),
  );
  const image = new Image();
  image.src = `data:image/svg+xml,${encodeURIComponent(svg)}`;
  await image.decode();
  const canvas = document.createElement('canvas');
  canvas.width = Math.floor(width * scale);
  canvas.height = Math.floor(height * scale);
  canvas.getContext('2d')?.drawImage(image, 0, 0, canvas.width, canvas.height);
  return new Promise((resolve, reject) =>
    canvas.toBlob((picture) => (picture ? resolve(picture) : reject(new Error('No picture')))),
  );
}
