import { MibDescription } from '@/components/MibDescription';
import { translate } from './snmpValues.texts';

interface OidDescriptionProps {
  /** Of the value that is described. */
  name: string;
  fullDescription: string;
  deviceCount?: number;
  showDeviceCount?: boolean;
}

/** What a value means; at length it also tells how many devices have it. */
export const OidDescription = ({
  name,
  fullDescription,
  deviceCount = 0,
  showDeviceCount = false,
}: OidDescriptionProps) => (
  <MibDescription name={name} text={fullDescription} moreText={translate('MORE_DOTS')}>
    {showDeviceCount && (
      <b>{translate('MONITORING_DASHBOARDS.SNMP_COLUMN.DEVICE_COUNT', { count: deviceCount })}</b>
    )}
  </MibDescription>
);
