/*
 * Shows the time chart in four gallery examples, all drawn from made-up values for the same week
 * of hours. Times and values are computed once, when the module loads, from the current hour and a
 * fixed formula, so the curves keep their shape while their times move on. Delay also holds the
 * state that ties its parts together: the point told by the chart fills the legend, and the choice
 * in the legend hides datasets in the chart.
 */
import { useState } from 'react';
import type { GalleryEntry } from '../../../gallery/galleryEntry';
import { Button } from '../Button';
import { Card } from '../Card';
import { DatePicker } from '../dates/DatePicker';
import { Segments } from '../Segments';
import { unitParser } from '../values/unitParser';
import { ChartContainer } from './ChartContainer';
import { createLabelsAndData } from './createLabelsAndData';
import { Legend, LegendNote } from './Legend';
import { TimeSeries } from './TimeSeries';
import { useShownDatasets } from './useShownDatasets';

/**
 * The components can be named ahead of their code because function declarations are hoisted. The
 * constants they read are not set yet at this point, so nothing here may call one.
 */
export const entry: GalleryEntry = {
  name: 'Chart over time',
  use: 'For values whose course matters. For a few values: a list with their times. For one share of a whole: a progress bar.',
  examples: {
    'Delay and lost packets, with outages and limits': Delay,
    'Two units, each with its axis': TwoUnits,
    'Missing values, a percentage': Usage,
    'Nothing measured yet; other values for the same times': Measured,
  },
};

const HOUR = 3600;
/**
 * In seconds and rounded down to a full hour: 14:35 UTC becomes 14:00.
 */
const now = Math.floor(Date.now() / 1000 / HOUR) * HOUR;
/**
 * Ascending, from 167 hours ago at index 0 to `now` at index 167.
 */
const hours = Array.from({ length: 168 }, (_, index) => now - (167 - index) * HOUR);
/**
 * Stays above zero for a positive size, as the sines take away at most 11 of the 12. Rounded to
 * tenths: size 4 at index 0 gives 48 / 10 = 4.8.
 */
const wave = (index: number, size: number) =>
  Math.round(size * (12 + 7 * Math.sin(index / 9) + 4 * Math.sin(index * 78.233) ** 3)) / 10;
/**
 * Off are 89 to 96 and 131 to 132. The stretches in Delay reach from the value before to the value
 * after, 88 to 97 and 130 to 133: 9 + 3 hours, the 12 of its legend note. Change them together.
 */
const isOff = (index: number) => (index > 88 && index < 97) || (index > 130 && index < 133);
const values = (size: number) =>
  hours.map((_, index) => (isOff(index) ? null : 2 + wave(index, index > 96 ? size * 3 : size)));

/**
 * Zero instead of null during an outage, unlike the delays. Elsewhere at most 11.5, so the bars
 * stay below their limit of 15.
 */
const lost = hours.map((_, index) => (index > 96 && !isOff(index) ? wave(index, 5) : 0));
/**
 * `areaDownTo` holds the label of another dataset, and labels become the ids, so they must differ
 * from each other.
 */
const delays = [
  { label: 'Median', data: values(4), width: 2 },
  { label: 'Worst', data: values(6), width: 1, areaDownTo: 'Best' },
  { label: 'Best', data: values(2), width: 1, isDashed: true },
  { label: 'Packets lost', data: lost, type: 'bar' as const, yAxisID: 'lost' },
].map((dataset) => ({
  ...dataset,
  id: dataset.label,
  hasBreaks: true,
  color: dataset.type ? ('dark-gray' as const) : ('light-blue' as const),
}));
/**
 * Keyed by axis id. Legend and chart both read it, so that they write the same units.
 */
const units: Record<string, string> = { y: 'ms', lost: '%' };

function Delay() {
  const [shown, toggle] = useShownDatasets(delays.map(({ id }) => id));
  // An index into `hours`, and thereby into the data of each dataset.
  const [point, setPoint] = useState<number | null>(null);
  const [period, setPeriod] = useState('1 week');
  const [end, setEnd] = useState(new Date());
  const limit = 18;
  // False without a point or a value. Comparing with null lets a measured 0 through, so the legend
  // still tells of 0 lost packets.
  const valueAtPoint = ({ id, data, yAxisID = 'y' }: (typeof delays)[number]) => [
    id,
    point !== null && data[point] != null && unitParser(data[point], units[yAxisID]),
  ];
  // Covering 0 to 15 keeps the limit for lost packets in sight and replaces the fixed 0 to 100 of
  // a percentage: the axis ends at 20.
  return (
    <Card p="md">
      <ChartContainer
        chartTitle="Delay"
        controllers={[
          <Segments
            key="period"
            aria-label="Period"
            choices={['1 day', '1 week', '1 month', '1 year'].map((value) => ({
              value,
              label: value,
            }))}
            value={period}
            onChange={setPeriod}
          />,
          <DatePicker
            key="end"
            aria-label="End date"
            prefix="Until"
            value={end}
            onChange={setEnd}
            max={new Date()}
          />,
        ]}
        legend={
          <Legend
            allDatasets={delays}
            selectedDatasets={shown}
            onChange={toggle}
            values={Object.fromEntries(delays.map(valueAtPoint))}
          >
            <LegendNote color="offline" hasBar>
              Offline 12 h
            </LegendNote>
          </Legend>
        }
      >
        <TimeSeries
          aria-label="Delay of Warehouse link"
          height={380}
          timezone="Europe/Rome"
          unitOfMeasure={units}
          yAxes={[{ id: 'y' }, { id: 'lost', isBelow: true, covers: [0, 15] }]}
          stretches={[
            { from: hours[88] ?? 0, to: hours[97] ?? 0 },
            { from: hours[130] ?? 0, to: hours[133] ?? 0 },
          ]}
          limits={[
            { value: limit, label: `Alert above ${limit} ms`, warns: 'Median' },
            { value: 15, label: 'Alert above 15% lost', yAxisID: 'lost' },
          ]}
          onPoint={setPoint}
          data={{
            labels: hours,
            datasets: delays.map((delay) => ({ ...delay, isHidden: !shown.includes(delay.id) })),
          }}
        />
      </ChartContainer>
    </Card>
  );
}

function TwoUnits() {
  return (
    <Card p="md">
      <TimeSeries
        aria-label="Memory and temperature of Core switch"
        height={240}
        unitOfMeasure={{ y: 'B', degrees: 'C' }}
        yAxes={[
          { id: 'y', name: 'Memory' },
          { id: 'degrees', name: 'Temperature' },
        ]}
        data={{
          labels: hours,
          datasets: [
            { label: 'Memory', data: hours.map((_, index) => 3e8 + wave(index, 4e7)) },
            {
              label: 'Temperature',
              yAxisID: 'degrees',
              data: hours.map((_, index) => 41 + wave(index, 2)),
            },
          ],
        }}
      />
    </Card>
  );
}

/**
 * The second index counts what the filter left: 0 is hour 25, and 9 to 11, which have no usage,
 * are hours 70, 75 and 80.
 */
const samples = hours
  .filter((_, index) => index > 20 && index % 5 === 0)
  .map((time, index) => ({ time, usage: index > 8 && index < 12 ? null : 40 + wave(index, 12) }));

function Usage() {
  // The samples start 25 hours late and end before now, so both ends are added as times without a
  // value.
  const { labels, data } = createLabelsAndData({
    data: samples,
    from: new Date((hours[0] ?? 0) * 1000),
    getTimestampSecFn: ({ time }) => time,
    getValueFn: ({ usage }) => usage,
  });
  return (
    <Card p="md">
      <TimeSeries
        aria-label="Processor of files-01"
        height={200}
        isDatasetBroken
        unitOfMeasure={{ y: '%' }}
        data={{ labels, datasets: [{ label: 'Processor <b>1</b>', data }] }}
      />
    </Card>
  );
}

function Measured() {
  // The number of clicks is the only state. At 0 all values are null; after that each click raises
  // the curve over the same times, at index 0 from 44.8 to 49.6.
  const [times, setTimes] = useState(0);
  const data = hours.map((_, index) => (times === 0 ? null : 40 + times * wave(index, 4)));
  return (
    <Card p="md">
      <ChartContainer
        controllers={[
          <Button key="measure" type="option" onClick={() => setTimes(times + 1)}>
            Measure
          </Button>,
        ]}
      >
        <TimeSeries
          aria-label="Load of Core switch"
          height={160}
          data={{ labels: hours, datasets: [{ label: 'Load', data }] }}
        />
      </ChartContainer>
    </Card>
  );
}
