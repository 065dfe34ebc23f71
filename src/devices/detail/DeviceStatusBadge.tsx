import { Badge } from '@/kit/Badge';
import { readDeviceRow } from '../row/readDeviceRow';
import { useDevice } from './DeviceHost';

/** So that nobody needs the colours. */
const icons = { round: 'online', square: 'offline', ring: 'idle' } as const;

/** How the device is, and since when. */
export function DeviceStatusBadge() {
  const status = useDevice((device) => readDeviceRow(device).status);
  if (!status) return null;
  return (
    <Badge variant={status.variant} title={status.explanation} iconName={icons[status.shape]}>
      {[status.text, status.since].filter(Boolean).join(' ')}
    </Badge>
  );
}
