import { encode } from 'uqr';

/** A text as a picture that other devices can read. */
export function QrCode({ text, label }: { text: string; label: string }) {
  const { data, size } = encode(text);
  const squares = data.flatMap((row, y) =>
    row.flatMap((isDark, x) => (isDark ? [`M${x} ${y}h1v1h-1z`] : [])),
  );
  return (
    <svg role="img" aria-label={label} viewBox={`0 0 ${size} ${size}`} className="tvx-qr-code">
      <path d={squares.join('')} shapeRendering="crispEdges" />
    </svg>
  );
}
