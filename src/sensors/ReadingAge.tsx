import { classNames } from '@/kit/htmlEnhancer';
import { fromNow, now, ONE_DAY } from '@/platform/dates';
import { translate } from './sensors.texts';
import './ReadingAge.css';

/** When a sensor was read last; it stands out after a day without a reading. */
export function ReadingAge({ time }: { time: string | null | undefined }) {
  const isOld = time ? now() - Date.parse(time) > ONE_DAY : false;
  return (
    <span className={classNames(isOld && 'tvx-reading-age--old')}>
      {time
        ? translate('SNMP_SENSORS.UPDATED', { time: fromNow(time) })
        : translate('SNMP_SENSORS.NOT_READ')}
    </span>
  );
}
