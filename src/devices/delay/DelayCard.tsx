/*
 * Draws the delay of a device as a card: a summary of its present rtd, and below it a line of
 * avg_rtd over the chosen period. The period is kept here as state; it sets how many days
 * useDelayHistory is asked for and travels in the link to the longer history, which so opens on
 * the same choice. Two readings run side by side: useDelays tells when the rtd has been read,
 * while useDelayHistory feeds LoadedDelays, which calls its child function once there is a chart.
 */
import { useState } from 'react';
import { StateLink } from '@/components/StateLink';
import {
  type DayUnitId,
  dayUnits,
  TimeIntervalUnits,
} from '@/components/selectors/TimeIntervalUnits';
import { useMediaQuery } from '@/components/useMediaQuery';
import { isStateUnknown } from '@/domain/core/isStateUnknown';
import type { Device } from '@/domain/devices/Device';
import { Card } from '@/kit/Card';
import { ChartContainer } from '@/kit/chart/ChartContainer';
import { TimeSeries } from '@/kit/chart/TimeSeries';
import { SvgIcon } from '@/kit/SvgIcon';
import { useDevice, useDeviceHost } from '../detail/DeviceHost';
import { useDelays } from '../list/useDelays';
import { DeviceRtd } from './DeviceRtd';
import { translate } from './delay.texts';
import { LoadedDelays } from './LoadedDelays';
import { useDelayHistory } from './useDelayHistory';
import './DelayCard.css';

/** On a wide screen the chart grows in height too. */
const HEIGHTS = { usual: 190, wide: 260 };

/** What a site's settings leave out is off; a site that tells none does as usual. */
function isScanned(device: Device): boolean {
  // Without an agent or without settings the answer is true; settings that lack rtd_scan, such as
  // an empty object, give false.
  const settings = device.getAgent()?.settings;
  return !settings || Boolean(settings.rtd_scan);
}

/** How fast the device answers, and whether that is usual; the whole history is one step further. */
export function DelayCard() {
  const { deviceId } = useDeviceHost();
  const height = useMediaQuery('(min-width: 1920px)') ? HEIGHTS.wide : HEIGHTS.usual;
  const [period, setPeriod] = useState<DayUnitId>('1d');
  const device = useDevice((device) => ({
    agentId: device.agent_id,
    name: device.enriched_name,
    rtd: device.rtd,
    isOnline: Boolean(device.isOnline) && !isStateUnknown(device.getAgent()),
    timezone: device.getAgent()?.timezone,
    isScanned: isScanned(device),
    lastChange: device.last_status_change,
  }));
  // The result matters while the device has no rtd: a block kept free for it stays hidden until
  // the reading is done. An rtd that is already there shows at once.
  const areRead = useDelays(true, device?.lastChange);
  const history = useDelayHistory({ days: dayUnits[period].offset });
  // This has to stay below the hooks, because React needs the same hooks in the same order at each
  // render, also while there is no device. For that reason lastChange is read with a question mark
  // above.
  if (!device) return null;
  // What stands below must not move when it comes.
  const isMeasured = device.isOnline && device.isScanned;
  // An online, scanned device without rtd gets its block at once, hidden until areRead and then
  // filled with an empty rtd. One that is offline or not scanned gets no block unless it has an
  // rtd.
  return (
    <Card Component="section" flexDirection="column" p={5} className="tvx-delay-card">
      <ChartContainer
        chartTitle={translate('DEVICE.DELAY.TITLE')}
        controllers={[
          <TimeIntervalUnits
            key="period"
            aria-label={translate('DEVICE.DELAY.PERIOD')}
            isLong
            visibleUnits={['1d', '1w', '1m']}
            value={period}
            onChange={setPeriod}
          />,
          <StateLink
            key="history"
            to="app.agent.detail.rtd_chart"
            params={{ agentId: device.agentId, device_id: deviceId, period }}
            className="tvx-delay-card__history"
          >
            {translate('DEVICE.DELAY.HISTORY')}
            <SvgIcon iconName="chevron-right" size="tiny" />
          </StateLink>,
        ]}
      >
        {(device.rtd || isMeasured) && (
          <div style={{ visibility: device.rtd || areRead ? 'visible' : 'hidden' }}>
            <DeviceRtd
              rtd={device.rtd ?? {}}
              deviceOnline={device.isOnline}
              isScanned={device.isScanned}
            />
          </div>
        )}
        <LoadedDelays history={history} height={height}>
          {({ rows, outages }) => (
            <TimeSeries
              aria-label={translate('DEVICE.DELAY.CHART', { name: device.name })}
              height={height}
              timezone={device.timezone}
              unitOfMeasure={{ y: 'ms' }}
              yAxes={[{ id: 'y', covers: [0] }]}
              stretches={outages}
              data={{
                labels: rows.times,
                datasets: [
                  { label: translate('DEVICE.DELAY.MEDIAN'), data: rows.avg_rtd, hasBreaks: true },
                ],
              }}
            />
          )}
        </LoadedDelays>
      </ChartContainer>
    </Card>
  );
}
