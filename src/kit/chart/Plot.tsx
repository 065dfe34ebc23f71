import {
  startTransition,
  useCallback,
  useEffectEvent,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import type uPlot from 'uplot';
import { sameValues } from '@/platform/live';
import { Button } from '../Button';
import { useOnResize } from '../useOnResize';
import { translate } from './chart.texts';
import { createPlot } from './createPlot';
import { Flag } from './Flag';
import { findGaps } from './findGaps';
import { plotColors } from './plotColors';
import type { Limit, Stretch, TimeSeriesData, TimeSeriesOptions } from './timeSeriesData';
import 'uplot/dist/uPlot.min.css';
import './Plot.css';

export interface PlotProps extends TimeSeriesOptions {
  /** A new object draws a new chart. */
  data: TimeSeriesData;
  /** Which datasets show, by their place. */
  shown: readonly boolean[];
  isDatasetBroken?: boolean | undefined;
  stretches?: readonly Stretch[] | undefined;
  limits?: readonly Limit[] | undefined;
  onPoint?: ((index: number | null) => void) | undefined;
  onZoomComplete?: (() => void) | undefined;
  onZoomReset?: (() => void) | undefined;
}

/** The canvas, with what moves on it. */
export function Plot({
  data,
  shown,
  isDatasetBroken = false,
  stretches = [],
  limits = [],
  onPoint,
  onZoomComplete,
  onZoomReset,
  ...options
}: PlotProps) {
  const plot = useRef<uPlot>(null);
  const { yAxes } = options;
  const marks = useRef({ stretches, limits, yAxes });
  const [point, setPoint] = useState<{ index: number; left: number }>();
  const [isZoomed, setZoomed] = useState(false);
  const former = useRef<{ labels: readonly number[]; scale: uPlot.Scale | undefined }>(null);

  const fit = useCallback(({ clientWidth: width, clientHeight: height }: Element) => {
    if (width !== plot.current?.width || height !== plot.current.height)
      plot.current?.setSize({ width, height });
  }, []);
  const place = useOnResize<HTMLDivElement>(fit);

  const tellPoint = useEffectEvent((index: number | null) => onPoint?.(index));
  const tellZoom = useEffectEvent(() => onZoomComplete?.());
  const create = useEffectEvent((element: HTMLElement) => {
    const gaps = isDatasetBroken ? findGaps(data.labels, data.datasets[0]?.data ?? []) : [];
    return createPlot(element, {
      data,
      options,
      colors: plotColors(element),
      marks: () => ({ ...marks.current, gaps }),
      onPoint(index, left) {
        setPoint((before) => {
          if (index === null) return undefined;
          return before?.index === index && before.left === left ? before : { index, left };
        });
        tellPoint(index);
      },
      onZoom() {
        // The chart first, then what follows from it.
        startTransition(() => {
          setZoomed(true);
          tellZoom();
        });
      },
    });
  });

  useLayoutEffect(() => {
    // A browser that is short of memory gives no canvas; the table of the values stays.
    if (!place.current || !document.createElement('canvas').getContext('2d')) return;
    const created = create(place.current);
    plot.current = created;
    const { min, max } = former.current?.scale ?? {};
    // Whoever looks at a part of the same times goes on looking at it.
    if (min != null && max != null && sameValues(former.current?.labels, data.labels))
      created.setScale('x', { min, max });
    else setZoomed(false);
    return () => {
      former.current = { labels: data.labels, scale: created.scales.x };
      created.destroy();
      plot.current = null;
      setPoint(undefined);
    };
  }, [data, place]);

  // What changes without other data leaves the zoom as it is.
  useLayoutEffect(() => {
    for (const [index, show] of shown.entries()) {
      if (plot.current && plot.current.series[index + 1]?.show !== show)
        plot.current.setSeries(index + 1, { show });
    }
    const before = marks.current;
    const next = { stretches, limits, yAxes };
    if (sameValues(before, next)) return;
    marks.current = next;
    const { min, max } = plot.current?.scales.x ?? {};
    if (min == null || max == null || sameValues(before.yAxes, yAxes)) plot.current?.redraw(false);
    // The same time again: the values find their range anew.
    else plot.current?.setScale('x', { min, max });
  });

  function reset() {
    plot.current?.setData(plot.current.data);
    setZoomed(false);
    onZoomReset?.();
  }

  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: the button does the same
    <div ref={place} className="tvx-plot" onDoubleClick={reset}>
      {point && (
        <Flag
          {...options}
          {...point}
          data={data}
          shown={shown}
          // Who follows the pointer shows the values elsewhere.
          withValues={!onPoint}
        />
      )}
      {isZoomed && (
        <Button type="option" height="small" className="tvx-plot__reset" onClick={reset}>
          {translate('CHART.RESET_ZOOM')}
        </Button>
      )}
    </div>
  );
}
