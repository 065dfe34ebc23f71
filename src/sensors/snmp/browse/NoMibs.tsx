import { useAnswer } from '@/api/useAnswer';
import { fromNow, now, ONE_MINUTE } from '@/platform/dates';
import type { SensorPlace } from '../../sensorPlace';
import { translate } from '../snmpSensors.texts';
import { lastMibDiscovery } from './supportedMibs';

/** Why a device offers nothing: after a new discovery its answer may still be on the way. */
export function NoMibs({ place }: { place: SensorPlace }) {
  const { answer: time } = useAnswer(lastMibDiscovery(place.agentId));
  const isOld = time ? now() - Date.parse(time) > 5 * ONE_MINUTE : false;
  return isOld && time
    ? translate('ADD_SNMP.TOLD_NOTHING', { time: fromNow(time) })
    : translate('ADD_SNMP.NO_MIBS');
}
