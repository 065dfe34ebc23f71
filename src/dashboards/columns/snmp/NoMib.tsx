import { translate as translateKit } from '@/kit/kit.texts';
import { Placeholder } from '@/kit/Placeholder';
import { translate } from './snmpValues.texts';

const TEXTS = 'MONITORING_DASHBOARDS.WIDGETS.ADD_SNMP_SENSOR_MODAL.NO_MIB_ERROR';

/** Devices that don't tell what they offer can be watched all the same. */
export function NoMib() {
  const mail = translateKit('SUPPORT_MAIL');
  return (
    <Placeholder
      iconName="search"
      title={translate(`${TEXTS}.NOT_BEEN_ABLE_TO_RETRIEVE_MIB`)}
      hint={
        <>
          {translate(`${TEXTS}.CAN_STILL_ADD_MANUAL_OID`)} <a href={`mailto:${mail}`}>{mail}</a>
        </>
      }
    />
  );
}
