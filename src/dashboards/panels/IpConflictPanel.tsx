/*
 * Lists the IP conflicts of a site, one card for each contested address with its claimants as
 * rows, and the alert settings above them. The answer holds the conflicts and a map of devices.
 * Each claimant is looked up there by id, and one without an entry still gets a row, drawn from
 * its MAC address.
 */
import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import { Card } from '@/kit/Card';
import { TitledCard } from '@/kit/cards/TitledCard';
import { ConflictingDeviceRow } from './ConflictingDeviceRow';
import { IpConflictAlert } from './IpConflictAlert';
import { siteIpConflicts } from './siteIpConflicts';
import { ValuePanel, type ValuePanelProps } from './ValuePanel';
import { translate } from './valuePanels.texts';

/** Which devices of a site claim the same address, and who is told when that happens. */
export function IpConflictPanel({ column, row, onClose }: ValuePanelProps) {
  const reply = useAnswer(siteIpConflicts(row.id));
  // IpConflictAlert reads from the store, so it stands outside Loaded and needs no reply. Keys are
  // the address for cards and the MAC for rows, so neither may repeat within its list.
  return (
    <ValuePanel title={column.label} site={row} onClose={onClose}>
      <IpConflictAlert siteId={row.id} />
      <Loaded reply={reply}>
        {({ conflicts, devices }) => (
          <section className="tvx-row-panel">
            <h3>{translate('MONITORING_DASHBOARDS.IP_CONFLICT.SIDE_PANEL.TITLE')}</h3>
            {conflicts.length === 0 && (
              <Card p="md">
                {translate('MONITORING_DASHBOARDS.IP_CONFLICT.SIDE_PANEL.NO_CONFLICT_PLACEHOLDER')}
              </Card>
            )}
            {conflicts.map(({ ip, conflicting_devices }) => (
              <TitledCard key={ip} title={ip}>
                <ul>
                  {conflicting_devices.map(({ id, mac }) => (
                    <ConflictingDeviceRow
                      key={mac}
                      siteId={row.id}
                      mac={mac}
                      device={devices.get(id)}
                    />
                  ))}
                </ul>
              </TitledCard>
            ))}
          </section>
        )}
      </Loaded>
    </ValuePanel>
  );
}
