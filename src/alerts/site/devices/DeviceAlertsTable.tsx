/*
 * Lists the devices of a site with what the person is told of each. The profiles are asked for
 * each minute, while the rows are read from what the services already hold and follow their
 * changes. Shared alerts and a narrow screen change the columns, not the rows.
 */
import { useMemo } from 'react';
import { useAnswer } from '@/api/useAnswer';
import { TableWrapper } from '@/components/table/TableWrapper';
import { useMediaQuery } from '@/components/useMediaQuery';
import { ONE_MINUTE } from '@/platform/dates';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { alertProfiles } from '../../profiles/alertProfiles';
import { isWatchedByShared } from '../isWatchedByShared';
import { translate } from '../siteAlerts.texts';
import { deviceAlertColumns } from './deviceAlertColumns';
import { readDeviceAlerts } from './readDeviceAlerts';
import './deviceAlerts.css';

/** What the person is told of each device of the site, and the shared alerts that watch it. */
export function DeviceAlertsTable({ siteId }: { siteId: number }) {
  const { data } = inject('alertService');
  const {
    answer: known,
    hasFailed,
    askAgain,
  } = useAnswer(alertProfiles(siteId), {
    every: ONE_MINUTE,
  });
  // These three are what the rows depend on: the devices, their profiles and the person's own
  // event profiles.
  const rows = useLive(readDeviceAlerts, () => [
    inject('deviceService').data.revision,
    data.devices_map,
    inject('userService').getUser().event_profiles,
  ]);
  const hasShared = useLive(isWatchedByShared);
  const isPhone = useMediaQuery('(max-width: 700px)');
  // Kept between renderings, so the table gets new columns only when one of the two conditions
  // changes.
  const columns = useMemo(() => deviceAlertColumns(hasShared, isPhone), [hasShared, isPhone]);
  return (
    <TableWrapper
      aria-label={translate('ALERTS.OF_DEVICES')}
      columns={columns}
      data={known ? rows : undefined}
      hasFailed={hasFailed}
      onTryAgain={askAgain}
      initialSortBy={[{ id: 'name', desc: false }]}
    />
  );
}
