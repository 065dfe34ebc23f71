import { translate } from '../devices.texts';
import type { PlainRow } from './deviceGrouping';

/** How many devices a search or a filter leaves, for whoever hears the list. Without any, the placeholder tells. */
export function HeardCount({ rows }: { rows: readonly PlainRow[] }) {
  const count = rows.filter((row) => typeof row === 'number').length;
  return (
    <p role="status" className="tvx-only-read">
      {count > 0 && translate('DEVICE.LIST.COUNT', { count })}
    </p>
  );
}
