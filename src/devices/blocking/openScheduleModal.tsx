/*
 * Opens a modal that lists, for each day of the week, when a device is blocked. The plans of the
 * customers come from blockingSchedules, computeScheduleList turns each into seven days, and the
 * modal joins the days that share a position. If no plan has any actions, a placeholder is shown
 * instead.
 */
import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import { ScheduleDayInterval } from '@/components/schedule/ScheduleDayInterval';
import type { Device } from '@/domain/devices/Device';
import type { OpenedProps } from '@/kit/layers/layerList';
import { Modal } from '@/kit/layers/Modal';
import { openLayer } from '@/kit/layers/openLayer';
import { Placeholder } from '@/kit/Placeholder';
import { formatInTimezone, now } from '@/platform/dates';
import { translate } from './blocking.texts';
import { blockingSchedules } from './blockingSchedule';
import { computeScheduleList } from './scheduleList';

export function openScheduleModal(device: Device): void {
  // Plain values are taken from the device at this moment, so a modal that is already open does
  // not follow later changes of the device.
  openLayer(ScheduleModal, {
    deviceId: device.id,
    siteId: device.agent_id,
    isBlocked: Boolean(device.is_jammed),
    timezone: device.getAgent()?.timezone,
  });
}

interface ScheduleModalProps extends OpenedProps {
  deviceId: number;
  siteId: number;
  isBlocked: boolean;
  timezone: string | undefined;
}

/** When a device is kept off the network, day by day. */
function ScheduleModal({
  deviceId,
  siteId,
  isBlocked,
  timezone,
  show,
  onCloseClick,
}: ScheduleModalProps) {
  const schedules = useAnswer(blockingSchedules(siteId, deviceId));
  // Worked out on each render; without a new render the mark on the current block stays where it
  // was.
  const minuteOfWeek = minuteOfWeekIn(timezone);
  // Empty plans have to go first: computeScheduleList returns seven days even for them, so the
  // placeholder would never appear.
  const plans = (schedules.answer ?? [])
    .filter((actions) => actions.length > 0)
    .map((actions) => computeScheduleList(actions, { isBlocked, minuteOfWeek }));
  // Supplies the rows. Since all plans list their days in the same order from Sunday on, one
  // position means the same weekday in each. The intervals of a row follow the order of the plans,
  // not of time.
  const [first] = plans;
  return (
    <Modal
      show={show}
      onCloseClick={() => onCloseClick()}
      title={translate('DEVICE.DETAILS.SCHEDULE.TITLE')}
      heightFitContent
    >
      <Loaded reply={schedules}>
        {() =>
          first ? (
            first.map(({ weekDay }, place) => (
              <ScheduleDayInterval
                key={weekDay}
                weekDay={weekDay}
                intervals={plans.flatMap((days) => days[place]?.intervals ?? [])}
              />
            ))
          ) : (
            <Placeholder iconName="clock" title={translate('DEVICE.DETAILS.SCHEDULE.EMPTY')} />
          )
        }
      </Loaded>
    </Modal>
  );
}

function minuteOfWeekIn(timezone: string | undefined): number {
  const [day = 0, hours = 0, minutes = 0] = formatInTimezone(now(), timezone, 'd H m')
    .split(' ')
    .map(Number);
  // Shifts a week that starts with Sunday as 0 to one that starts with Monday as 0, as the actions
  // count it. "3 14 5" gives day 2, so 2 * 1440 + 14 * 60 + 5 = 3725.
  return ((day + 6) % 7) * 1440 + hours * 60 + minutes;
}
