/*
 * Two sources meet in one table: the devices come live from the device service, the customer's
 * rights from a question of their own. While only the rights are missing, the devices already fill
 * the rows and the table is marked busy. A failure of either source shows as a failed table.
 */
import { useMemo } from 'react';
import { useAnswer } from '@/api/useAnswer';
import { TableWrapper } from '@/components/table/TableWrapper';
import { useMediaQuery } from '@/components/useMediaQuery';
import { areDevicesUnread } from '@/domain/devices/openSite/areDevicesUnread';
import { TitledCard } from '@/kit/cards/TitledCard';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { clientDeviceColumns, readClientDevices } from './clientDeviceColumns';
import { translate } from './customer.texts';
import { customerRights } from './customerQuestions';
import './ClientDevices.css';

/** Which devices the customer sees, and what may be done with each. */
export function ClientDevices({ siteId }: { siteId: number }) {
  const { answer: areKnown = false, hasFailed, askAgain } = useAnswer(customerRights(siteId));
  const { data, getDevices } = inject('deviceService');
  // The revision is what this reading depends on, so the rows are built anew when it changes.
  const devices = useLive(readClientDevices, () => [data.revision]);
  const isUnread = useLive(areDevicesUnread);
  const isPhone = useMediaQuery('(max-width: 700px)');
  // Memoized so that the columns keep their identity between renders and change only with the
  // screen width or the arrival of the rights.
  const columns = useMemo(() => clientDeviceColumns(isPhone, areKnown), [isPhone, areKnown]);
  // The devices are known long before: with their names the table is as high as it will be.
  const isAwaited = !areKnown && !hasFailed && devices.length > 0;
  return (
    <TitledCard title={translate('CUSTOMER_MANAGEMENT.DEVICES')} className="tvx-client-devices">
      <TableWrapper
        aria-label={translate('CUSTOMER_MANAGEMENT.DEVICES')}
        columns={columns}
        data={isAwaited || (areKnown && !isUnread) ? devices : undefined}
        isBusy={isAwaited}
        hasFailed={hasFailed || isUnread}
        onTryAgain={() => {
          // Both can have failed at once, so each is checked by itself and only what failed is
          // read again.
          if (hasFailed) askAgain();
          if (isUnread) void getDevices();
        }}
        initialSortBy={[{ id: 'name', desc: false }]}
      />
    </TitledCard>
  );
}
