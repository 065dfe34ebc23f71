import type uPlot from 'uplot';
import type { PlotColors } from './plotColors';
import { firstAxis, type Limit, type Stretch, type ValueAxis } from './timeSeriesData';

/** What may change while the same lines stand. */
export interface Marks {
  gaps: readonly Stretch[];
  stretches: readonly Stretch[];
  limits: readonly Limit[];
  yAxes: readonly ValueAxis[] | undefined;
}

/** Draws what stands behind the lines (tinted stretches) and across them (limits). */
export function markHooks(marks: () => Marks, colors: PlotColors): uPlot.Hooks.Arrays {
  return {
    drawClear: [
      (plot) => {
        const { gaps, stretches } = marks();
        for (const gap of gaps) drawStretch(plot, gap, colors.role('ink-soft', 0.13));
        for (const stretch of stretches) {
          const color = stretch.color ?? 'offline';
          drawStretch(plot, stretch, colors.ink(color, 0.13), colors.ink(color));
        }
      },
    ],
    draw: [
      (plot) => {
        for (const limit of marks().limits) drawLimit(plot, limit, colors);
      },
    ],
  };
}

function drawStretch(plot: uPlot, { from, to }: Stretch, tint: string, bar?: string): void {
  const { ctx, bbox } = plot;
  const [left, right] = [from, to].map((time) =>
    Math.min(Math.max(plot.valToPos(time, 'x', true), bbox.left), bbox.left + bbox.width),
  ) as [number, number];
  if (left === right) return;
  // A few minutes of a year are still there to be seen.
  const width = Math.max(right - left, devicePixelRatio);
  ctx.save();
  ctx.fillStyle = tint;
  ctx.fillRect(left, bbox.top, width, bbox.height);
  if (bar) {
    ctx.fillStyle = bar;
    ctx.fillRect(left, bbox.top, width, 3 * devicePixelRatio);
  }
  ctx.restore();
}

function drawLimit(plot: uPlot, limit: Limit, colors: PlotColors): void {
  const { ctx, bbox } = plot;
  const y = limitPosition(plot, limit);
  if (y < bbox.top || y > bbox.top + bbox.height) return;
  ctx.save();
  ctx.strokeStyle = ctx.fillStyle = colors.role('issue-ink');
  ctx.lineWidth = devicePixelRatio;
  ctx.setLineDash([6 * devicePixelRatio, 3 * devicePixelRatio]);
  ctx.beginPath();
  ctx.moveTo(bbox.left, y);
  ctx.lineTo(bbox.left + bbox.width, y);
  ctx.stroke();
  if (limit.label) {
    ctx.font = colors.font.replace('12px', `${12 * devicePixelRatio}px`);
    ctx.textAlign = 'left';
    // At the upper edge there is no room above the line.
    const isBelow = y - bbox.top < 16 * devicePixelRatio;
    ctx.textBaseline = isBelow ? 'top' : 'bottom';
    const distance = (isBelow ? 4 : -3) * devicePixelRatio;
    const place = [bbox.left + 6 * devicePixelRatio, y + distance] as const;
    // The lines end around it. A rim in the colour of the card would glare where the browser darkens the page.
    ctx.setLineDash([]);
    ctx.lineWidth = 4 * devicePixelRatio;
    ctx.globalCompositeOperation = 'destination-out';
    ctx.strokeText(limit.label, ...place);
    ctx.globalCompositeOperation = 'source-over';
    ctx.fillText(limit.label, ...place);
  }
  ctx.restore();
}

export function limitPosition(plot: uPlot, { value, yAxisID = firstAxis.id }: Limit): number {
  return Math.round(plot.valToPos(value, yAxisID, true)) + 0.5;
}
