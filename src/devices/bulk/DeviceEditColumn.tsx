import '../devices.texts';
import { type ReactNode, useId } from 'react';
import { ErrorPlaceholder } from '@/components/ErrorPlaceholder';
import { maySeeSensors, mayUseSharedAlerts } from '@/domain/people/userRights';
import { Card } from '@/kit/Card';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate } from './bulk.texts';
import { ColumnProperty } from './ColumnProperty';
import { SharedAlertsProperty } from './SharedAlertsProperty';
import { SnmpProperty } from './SnmpProperty';
import { TypeProperty } from './TypeProperty';
import { useDeviceSummary } from './useDeviceSummary';
import './DeviceEditColumn.css';

interface DeviceEditColumnProps {
  /** The selected devices. */
  deviceIds: readonly number[];
  /** What is to be known about the selection itself. */
  children?: ReactNode;
}

/** Stands beside a list of devices and tells what the selected ones have in common. */
export function DeviceEditColumn({ deviceIds, children }: DeviceEditColumnProps) {
  const titleId = useId();
  const { summary, hasFailed, askAgain } = useDeviceSummary(deviceIds);
  const isShown = useLive(() => {
    const user = inject('userService').getUser();
    return { sensors: maySeeSensors(user), sharedAlerts: mayUseSharedAlerts(user) };
  });
  const snmp = summary?.snmp_communities;

  return (
    <Card Component="section" aria-labelledby={titleId} className="tvx-edit-column">
      <h3 id={titleId}>{translate('EDIT_COLUMN.DEVICES', { count: deviceIds.length })}</h3>
      {children}
      <ErrorPlaceholder show={hasFailed} onTryAgainClickCallback={askAgain} />
      {!hasFailed && (
        <dl aria-busy={!summary}>
          <ColumnProperty isWide property={translate('NAME')} value={summary?.name} />
          <TypeProperty deviceIds={deviceIds} value={summary?.type} />
          <ColumnProperty
            property={translate('EDIT_COLUMN.IMPORTANCE')}
            value={summary?.importance}
          />
          <ColumnProperty property={translate('MAKE')} value={summary?.vendor} />
          <ColumnProperty property={translate('MODEL')} value={summary?.model} />
          <ColumnProperty property={translate('LOCATION')} value={summary?.location} />
          <ColumnProperty property={translate('ZONE')} value={summary?.zone} />
          <ColumnProperty property={translate('SERIAL')} value={summary?.serial} />
          <ColumnProperty
            property={translate('EDIT_COLUMN.STATUS_SETTINGS')}
            value={summary?.statusSettings}
          />
          {isShown.sensors === true && (
            <>
              <ColumnProperty
                property={translate('EDIT_COLUMN.SNMP_SENSORS')}
                value={summary?.snmpSensors}
              />
              <ColumnProperty
                property={translate('EDIT_COLUMN.TCP_SERVICES')}
                value={summary?.tcpServices}
              />
            </>
          )}
          <SnmpProperty deviceIds={deviceIds} value={summary?.snmpVersion} />
          <ColumnProperty
            isWide
            property={translate('EDIT_COLUMN.SNMP_COMMUNITIES')}
            value={snmp?.read}
            value2={snmp?.read_write}
          />
          <ColumnProperty
            isWide
            property={translate('EDIT_COLUMN.STANDARD_ALERT')}
            value={summary?.standardAlert}
          />
          {isShown.sharedAlerts === true && (
            <SharedAlertsProperty deviceIds={deviceIds} value={summary?.sharedAlerts} />
          )}
        </dl>
      )}
    </Card>
  );
}
