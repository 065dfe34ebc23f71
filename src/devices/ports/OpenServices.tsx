import { useAnswer } from '@/api/useAnswer';
import { Card } from '@/kit/Card';
import { snmpStatus } from '@/requests/devices/deviceQuestions';
import { useDevice, useDeviceHost } from '../detail/DeviceHost';
import { deviceServices } from './deviceServices';
import { translate } from './ports.texts';
import './OpenServices.css';

/** What the device offers on its network. */
export function OpenServices() {
  const { deviceId } = useDeviceHost();
  const { answer } = useAnswer(snmpStatus(deviceId));
  const services = useDevice(({ details }) => deviceServices(details?.ip_ports, answer));
  if (!services?.length) return null;
  return (
    <Card Component="section" flexDirection="column" p={5} gap="sm" className="tvx-open-services">
      <h2 id={`services-${deviceId}`}>{translate('DEVICE.SERVICES.TITLE')}</h2>
      <ul aria-labelledby={`services-${deviceId}`}>
        {services.map((service) => (
          <li key={service}>{service}</li>
        ))}
      </ul>
    </Card>
  );
}
