/*
 * Reads the status through `readDeviceRow` and joins its word, `goneFor` and `since` with spaces,
 * leaving out the empty ones; without a status nothing is drawn.
 */
import { Badge } from '@/kit/Badge';
import { readDeviceRow } from '../row/readDeviceRow';
import { useDevice } from './DeviceHost';

/** How the device is, and since when. */
export function DeviceStatusBadge() {
  const status = useDevice((device) => readDeviceRow(device).status);
  if (!status) return null;
  return (
    <Badge variant={status.variant} title={status.explanation} iconName={status.iconName}>
      {[status.word, status.goneFor, status.since].filter(Boolean).join(' ')}
    </Badge>
  );
}
