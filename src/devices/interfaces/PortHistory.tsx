/*
 * Charts the traffic, errors or discards of a port, in and out, over a chosen period. The period
 * shapes the request, while the kind only picks other series out of the same answer, so switching
 * kind needs no new request. From the answer come the datasets, which feed both the legend with
 * its last values and the chart. Until there is an answer, a loading box or a failure note with a
 * retry button stands in its place.
 */
import { useState } from 'react';
import { useAnswer } from '@/api/useAnswer';
import {
  type DayUnitId,
  dayUnits,
  TimeIntervalUnits,
} from '@/components/selectors/TimeIntervalUnits';
import { Button } from '@/kit/Button';
import { Legend } from '@/kit/chart/Legend';
import { TimeSeries } from '@/kit/chart/TimeSeries';
import { useShownDatasets } from '@/kit/chart/useShownDatasets';
import { LoadingBox } from '@/kit/LoadingBox';
import { Placeholder } from '@/kit/Placeholder';
import { Segments } from '@/kit/Segments';
import { ONE_MINUTE } from '@/platform/dates';
import { useDevice, useDeviceHost } from '../detail/DeviceHost';
import { translate } from './interfaces.texts';
import { type PortSeries, portHistory, seriesOf } from './portSeries';

/**
 * Shared by the loading box and the chart, so the card keeps its height when the answer comes in.
 */
const HEIGHT = 220;
const CHART = 'DEVICE.INTERFACES.INTERFACE_DETAIL.CHART';

/**
 * The keys are the choices of the switch above the chart, in this order. The type check asks for
 * an entry for every PortSeries, so a new kind can't be added there and forgotten here.
 */
const kinds = {
  octets: { label: `${CHART}.BANDWIDTH`, unit: 'Mb/s', decimals: 2 },
  errors: { label: `${CHART}.ERRORS`, unit: '/s', decimals: 1 },
  discards: { label: `${CHART}.DISCARDED`, unit: '/s', decimals: 1 },
} as const satisfies Record<PortSeries, object>;
const ways = ['in', 'out'] as const;
/**
 * The labels are text keys; each is replaced by its translation when the datasets are built, which
 * is why the label stands after the spread there.
 */
const looks = {
  in: { label: `${CHART}.IN`, color: 'light-blue' },
  out: { label: `${CHART}.OUT`, color: 'dark-gray' },
} as const;

interface PortHistoryProps {
  /**
   * Goes into the request; the number beside it is only for the chart's label.
   */
  index: number;
  number: string;
  /** Since when its device is away. */
  missingSince: string | undefined;
}

/** What passes through a port over time, with what arrived broken or was thrown away. */
export function PortHistory({ index, number, missingSince }: PortHistoryProps) {
  const { deviceId } = useDeviceHost();
  const [kind, setKind] = useState<PortSeries>('octets');
  const [period, setPeriod] = useState<DayUnitId>('1d');
  const [shown, toggle] = useShownDatasets(ways);
  // Picks just the fields needed here. The result can be empty, so the request and the timezone
  // below both allow for that.
  const host = useDevice((device) => ({
    siteId: device.agent_id,
    timezone: device.getAgent()?.timezone,
  }));
  // Asks again every minute. The former answer stays on screen while a new one is on its way, with
  // the box marked as busy, so changing the period doesn't blank the chart. For the same reason a
  // failure shows only where there is no answer at all.
  const { answer, isFormer, hasFailed, askAgain } = useAnswer(
    host && portHistory(host.siteId, deviceId, index, dayUnits[period].offset),
    { every: ONE_MINUTE, keepsFormer: true },
  );
  // Both ways stay in the list even when hidden, so the legend can still show their values and
  // switch them on again.
  const datasets = ways.map((way) => ({
    id: way,
    ...looks[way],
    label: translate(looks[way].label),
    data: answer ? seriesOf(answer, way, kind) : [],
    hasBreaks: true,
    isHidden: !shown.includes(way),
  }));
  // Undefined for an answer without any times, which leads to the "nothing was measured" note
  // instead of an empty chart.
  const end = answer?.time.at(-1);
  // Date.parse gives milliseconds and the chart's times are in seconds: 1700000000000 becomes
  // 1700000000. Without a time this is NaN, and since NaN is never less than a number, no stretch
  // is marked. A device that went away after the last measured point gets none either.
  const missingFrom = missingSince ? Date.parse(missingSince) / 1000 : Number.NaN;
  const { unit, decimals } = kinds[kind];
  // The loose comparison catches both an empty series and a null last point, which show as a dash.
  // Zero is a real value: 0 reads "0.00 Mb/s" as bandwidth and "0.0 /s" as errors.
  const lastValues = datasets.map(({ id, data }) => {
    const last = data.at(-1);
    return [id, last == null ? '–' : `${last.toFixed(decimals)} ${unit}`];
  });

  return (
    <div className="tvx-port-history" aria-busy={isFormer}>
      <div className="tvx-port-history__choices">
        <Segments<PortSeries>
          aria-label={translate(`${CHART}.KIND`)}
          choices={(Object.keys(kinds) as PortSeries[]).map((value) => ({
            value,
            label: translate(kinds[value].label),
          }))}
          value={kind}
          onChange={setKind}
        />
        <TimeIntervalUnits
          aria-label={translate(`${CHART}.PERIOD`)}
          visibleUnits={['1d', '1w', '1m']}
          value={period}
          onChange={setPeriod}
        />
      </div>
      {!answer && !hasFailed && <LoadingBox loading center="both" style={{ height: HEIGHT }} />}
      {!answer && hasFailed && (
        <Placeholder
          role="alert"
          iconName="alert"
          title={translate(`${CHART}.SORRY`)}
          hint={translate(`${CHART}.NOT_READ`)}
        >
          <Button onClick={askAgain}>{translate('TRY_AGAIN')}</Button>
        </Placeholder>
      )}
      {answer && end === undefined && (
        <Placeholder iconName="chart" title={translate(`${CHART}.NO_DATA_AVAILABLE`)} />
      )}
      {answer && end !== undefined && (
        <>
          <Legend
            allDatasets={datasets}
            selectedDatasets={shown}
            onChange={toggle}
            values={Object.fromEntries(lastValues)}
          />
          <TimeSeries
            aria-label={translate(`${CHART}.TITLE`, { number })}
            height={HEIGHT}
            timezone={host?.timezone}
            unitOfMeasure={{ y: unit }}
            yAxes={[{ id: 'y', covers: [0, 1] }]}
            stretches={missingFrom < end ? [{ from: missingFrom, to: end }] : []}
            data={{ labels: answer.time, datasets }}
          />
        </>
      )}
    </div>
  );
}
