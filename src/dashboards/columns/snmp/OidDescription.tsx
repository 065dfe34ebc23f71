import { useState } from 'react';
import { Label } from '@/kit/Label';
import { translate } from './snmpValues.texts';

interface OidDescriptionProps {
  /** Of the value that is described. */
  name: string;
  fullDescription: string;
  deviceCount?: number;
  showDeviceCount?: boolean;
}

/** A MIB may explain a value on a whole page. */
const MAX = 151;

/** What a value means; at length it also tells how many devices have it. */
export function OidDescription({
  name,
  fullDescription,
  deviceCount = 0,
  showDeviceCount = false,
}: OidDescriptionProps) {
  const [isOpen, setOpen] = useState(false);
  const isLong = fullDescription.length > MAX;
  return (
    <>
      {isLong && !isOpen ? `${fullDescription.slice(0, MAX)}...` : fullDescription}{' '}
      {!isOpen && (isLong || showDeviceCount) && (
        <Label
          isLink
          aria-label={translate('SNMP_VALUES.MORE_OF', { name })}
          onClick={() => setOpen(true)}
        >
          {translate('MORE_DOTS')}
        </Label>
      )}
      {isOpen && showDeviceCount && (
        <b>{translate('MONITORING_DASHBOARDS.SNMP_COLUMN.DEVICE_COUNT', { count: deviceCount })}</b>
      )}
    </>
  );
}
