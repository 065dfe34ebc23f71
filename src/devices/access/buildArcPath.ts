const FULL_TURN = 2 * Math.PI;

export const deg2rad = (degrees: number): number => (degrees * Math.PI) / 180;
export const per2deg = (percentage: number): number => percentage * 3.6;

/** The path of a stretch of an ellipse, clockwise on the screen. Angles are in radians; a full turn is none. */
export function buildArcPath(
  cx: number,
  cy: number,
  rx: number,
  ry: number,
  start: number,
  sweep: number,
  rotation = 0,
): string {
  const length = sweep % FULL_TURN;
  const [cos, sin] = [Math.cos(rotation), Math.sin(rotation)];
  const pointAt = (angle: number) => {
    const [x, y] = [rx * Math.cos(angle), ry * Math.sin(angle)];
    return [cx + x * cos - y * sin, cy + x * sin + y * cos];
  };
  const flags = [Number(length > Math.PI), Number(length > 0)];
  return [
    'M',
    ...pointAt(start),
    'A',
    rx,
    ry,
    (rotation * 180) / Math.PI,
    ...flags,
    ...pointAt(start + length),
  ].join(' ');
}
