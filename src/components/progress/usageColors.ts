export interface ColorScales {
  startGradientTop: string;
  startGradientBottom: string;
  endGradientTop: string;
  endGradientBottom: string;
}

const STEPS = 100;

/** The two colours of a bar at a usage from 0 to 100, each on its way from a start to an end. */
export function usageColors(usage: number, scales: ColorScales): { top: string; bottom: string } {
  const step = Math.max(Math.min(Math.trunc(usage) || 0, STEPS) - 1, 0);
  return {
    top: mix(scales.startGradientTop, scales.endGradientTop, step),
    bottom: mix(scales.startGradientBottom, scales.endGradientBottom, step),
  };
}

function mix(start: string, end: string, step: number): string {
  const [from, to] = [start, end].map(
    (color) => color.match(/\d+/g)?.slice(0, 3).map(Number) ?? [],
  );
  return (from ?? [])
    .map((channel, index) => {
      const target = to?.[index] ?? channel;
      return Math.round(channel + (step / (STEPS - 1)) * (target - channel));
    })
    .join(', ');
}
