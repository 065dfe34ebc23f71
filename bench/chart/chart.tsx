import '@/kit/base.css';
import { createRoot } from 'react-dom/client';
import uPlot from 'uplot';
import { TimeSeries } from '@/kit/chart/TimeSeries';

const POINTS = 100_000;
const SIZE = { width: 1000, height: 400 };

const area = document.querySelector('#area') as HTMLElement;
area.style.width = `${SIZE.width}px`;

/** New for each chart, as an answer of the service would be. */
function createData() {
  const labels = Array.from({ length: POINTS }, (_, index) => 1_700_000_000 + index * 60);
  const data = labels.map(
    (_, index) => 20 + 9 * Math.sin(index / 9000) + ((index * 7919) % 100) / 9,
  );
  return { labels, data };
}

const nextFrame = () => new Promise(requestAnimationFrame);

/** A message that is sent while a frame is prepared arrives once it is painted. */
const painted = () =>
  new Promise((resolve) => {
    const { port1, port2 } = new MessageChannel();
    port1.onmessage = resolve;
    port2.postMessage(undefined);
  });

const charts = {
  application({ labels, data }: ReturnType<typeof createData>) {
    const root = createRoot(area);
    root.render(
      <TimeSeries
        aria-label="Delay"
        height={SIZE.height}
        unitOfMeasure={{ y: 'ms' }}
        data={{ labels, datasets: [{ label: 'Delay', data }] }}
      />,
    );
    return () => root.unmount();
  },
  uplot({ labels, data }: ReturnType<typeof createData>) {
    const series = [{}, { label: 'Delay', stroke: 'steelblue', width: 2 }];
    const chart = new uPlot({ ...SIZE, series, legend: { show: false } }, [labels, data], area);
    return () => chart.destroy();
  },
};

let remove = () => {};

const measurements = {
  /** Milliseconds until the chart is painted. */
  async create(name: keyof typeof charts): Promise<number> {
    remove();
    const data = createData();
    await nextFrame();
    const start = performance.now();
    remove = charts[name](data);
    do await nextFrame();
    while (!area.querySelector('.u-over'));
    await painted();
    return performance.now() - start;
  },

  /** Milliseconds from letting go of the pointer until the chosen part is painted. */
  untilZoomed: () =>
    new Promise<number>((resolve) => {
      const measure = async () => {
        const start = performance.now();
        await nextFrame();
        await painted();
        resolve(performance.now() - start);
      };
      addEventListener('pointerup', measure, { capture: true, once: true });
    }),
};

Object.assign(globalThis, { measurements });
