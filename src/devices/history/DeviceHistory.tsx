import { useAnswer } from '@/api/useAnswer';
import { ErrorPlaceholder } from '@/components/ErrorPlaceholder';
import { Card } from '@/kit/Card';
import { Spinner } from '@/kit/Spinner';
import { ONE_MINUTE } from '@/platform/dates';
import { translate } from '@/platform/texts';
import { deviceHistory } from '@/requests/devices/deviceHistory';
import { useDevice, useDeviceHost } from '../detail/DeviceHost';
import { HistoryEventRow } from './HistoryEventRow';
import './DeviceHistory.css';

const SHOWN = 8;

/** What happened to the device, the latest first. */
export function DeviceHistory() {
  const { deviceId } = useDeviceHost();
  const site = useDevice((device) => ({
    id: device.agent_id,
    timezone: device.getAgent()?.timezone,
  }));
  const { answer, hasFailed, askAgain } = useAnswer(site && deviceHistory(site.id, deviceId), {
    every: ONE_MINUTE,
  });
  const events = answer?.filter(({ event }) => event !== 'CREATED').slice(0, SHOWN);
  return (
    <Card Component="section" flexDirection="column" p={5} className="tvx-device-history">
      <h2>{translate('DEVICE.DETAILS.HISTORY.TITLE')}</h2>
      {!events && !hasFailed && <Spinner />}
      <ErrorPlaceholder show={!events && hasFailed} onTryAgainClickCallback={askAgain} />
      {events?.length === 0 && <p>{translate('DEVICE.DETAILS.HISTORY.NO_HISTORY_DATA')}</p>}
      {events && events.length > 0 && (
        <ol aria-label={translate('DEVICE.DETAILS.HISTORY.TITLE')}>
          {events.map((event) => (
            <HistoryEventRow key={event.timestamp} event={event} timezone={site?.timezone} />
          ))}
        </ol>
      )}
    </Card>
  );
}
