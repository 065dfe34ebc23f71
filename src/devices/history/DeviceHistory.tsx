/*
 * Draws a card with a device's latest events. The live device supplies the site, its time zone and
 * the last status change; the site and device ids make up the request, whose answer is cut short
 * and handed to the list.
 */
import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import { TitledCard } from '@/kit/cards/TitledCard';
import { dateText, now, ONE_MINUTE } from '@/platform/dates';
import { deviceHistory } from '@/requests/devices/deviceHistory';
import { useDevice, useDeviceHost } from '../detail/DeviceHost';
import { DeviceHistoryList } from './DeviceHistoryList';
import { translate } from './history.texts';

/**
 * Counted from the front, so the answer has to come latest first.
 */
const SHOWN = 8;

/** What happened to the device, the latest first. */
export function DeviceHistory() {
  const { deviceId } = useDeviceHost();
  const site = useDevice((device) => ({
    id: device.agent_id,
    timezone: device.getAgent()?.timezone,
    lastChange: device.last_status_change,
  }));
  // Until the device is known there is no site id, and so no request to hand over.
  const events = useAnswer(site && deviceHistory(site.id, deviceId), {
    every: ONE_MINUTE,
    since: site?.lastChange,
  });
  // An event is put under today if its date equals the current one, both taken in the site's time
  // zone.
  return (
    <TitledCard title={translate('DEVICE.DETAILS.HISTORY.TITLE')}>
      <Loaded reply={events}>
        {(answer) => (
          <DeviceHistoryList
            events={answer.slice(0, SHOWN)}
            timezone={site?.timezone}
            headingOf={({ timestamp }) =>
              translate(
                dateText(timestamp, site?.timezone) === dateText(now(), site?.timezone)
                  ? 'DEVICE.DETAILS.HISTORY.TODAY'
                  : 'DEVICE.DETAILS.HISTORY.EARLIER',
              )
            }
          />
        )}
      </Loaded>
    </TitledCard>
  );
}
