const FRAME = 144;
const LONGEST = 200;

interface Size {
  width: number;
  height: number;
}

/**
 * The size at which a picture is kept. Its short side fills the frame; what would stick out too far then
 * fits inside with its long side. It is never stretched, and a flat one stays as it is.
 */
export function pictureFrame({ width, height }: Size): Size {
  const short = Math.min(width, height);
  const long = Math.max(width, height);
  if (short <= FRAME) return { width, height };
  const scale = FRAME / ((long * FRAME) / short > LONGEST ? long : short);
  return { width: Math.round(width * scale), height: Math.round(height * scale) };
}
