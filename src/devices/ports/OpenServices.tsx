/*
 * Shows the services a device offers, drawn from its open ports and its SNMP status.
 * deviceServices merges both into one sorted list without duplicates.
 */
import { useAnswer } from '@/api/useAnswer';
import { TitledCard } from '@/kit/cards/TitledCard';
import { snmpStatus } from '@/requests/devices/deviceQuestions';
import { useDevice, useDeviceHost } from '../detail/DeviceHost';
import { deviceServices } from './deviceServices';
import { translate } from './ports.texts';
import './OpenServices.css';

/** What the device offers on its network. */
export function OpenServices() {
  const { deviceId } = useDeviceHost();
  const { answer } = useAnswer(snmpStatus(deviceId));
  // While there is no SNMP answer, status is undefined and the list comes from the ports alone.
  const services = useDevice(({ details }) => deviceServices(details?.ip_ports, answer?.status));
  // Covers a missing list as well as an empty one, so no empty card appears.
  if (!services?.length) return null;
  const title = translate('DEVICE.SERVICES.TITLE');
  return (
    <TitledCard title={title}>
      <ul aria-label={title} className="tvx-open-services">
        {services.map((service) => (
          <li key={service}>{service}</li>
        ))}
      </ul>
    </TitledCard>
  );
}
