/*
 * Shows the monitoring profile for IP conflicts as a card, with a button that opens its editor in
 * a layer anchored to that button. The profile is found by metric, not by site; the site id only
 * helps decide whether the card appears. The open state is kept here: the button toggles it, and
 * the layer and the editor both close it through the same function.
 */
import { useState } from 'react';
import { useSelector } from 'react-redux';
import { ManageMonitoringProfile } from '@/alerts/monitoring/ManageMonitoringProfile';
import { MonitoringProfileCard } from '@/alerts/monitoring/MonitoringProfileCard';
import { MonitoringProfileConfiguration } from '@/alerts/monitoring/MonitoringProfileConfiguration';
import { IP_CONFLICT_METRIC } from '@/alerts/monitoring/operators';
import { monitoringProfilesSelectors } from '@/domain/alerts/monitoringProfilesSelectors';
import type { RootState } from '@/domain/core/store';
import { agentsSelectors } from '@/domain/sites/agentsSelectors';
import { Badge } from '@/kit/Badge';
import { Button } from '@/kit/Button';
import { TitledCard } from '@/kit/cards/TitledCard';
import { AnchoredLayer } from '@/kit/layers/AnchoredLayer';
import { translate } from './valuePanels.texts';

/** The alert on conflicts holds for all sites of the owner; here people choose who is told. */
export function IpConflictAlert({ siteId }: { siteId: number }) {
  // The first profile of the metric is taken; an empty list gives undefined, and then the card
  // isn't drawn.
  const profile = useSelector(
    (state: RootState) => monitoringProfilesSelectors.selectByMetric(state, IP_CONFLICT_METRIC)[0],
  );
  const isShared = useSelector((state: RootState) =>
    agentsSelectors.selectIsCollaboratedById(state, siteId),
  );
  // State instead of a plain ref: React calls setButton when the button mounts, which renders the
  // component again, so AnchoredLayer gets the element and not null.
  const [button, setButton] = useState<HTMLButtonElement | null>(null);
  const [isOpen, setOpen] = useState(false);
  // This has to stay below the hooks above, since React needs the same hooks in the same order on
  // every render.
  if (!profile || isShared) return null;
  const close = () => setOpen(false);
  return (
    <TitledCard title={translate('MONITORING_DASHBOARDS.IP_CONFLICT.SIDE_PANEL.ALERT_CONFIG')}>
      <MonitoringProfileCard
        monitoringProfile={profile}
        variableUnit=""
        editButton={
          <>
            <Badge>{translate('MONITORING_DASHBOARDS.IP_CONFLICT.SIDE_PANEL.ALL_SITES')}</Badge>
            <Button
              ref={setButton}
              type="option"
              aria-expanded={isOpen}
              onClick={() => setOpen(!isOpen)}
            >
              {translate('MONITORING_DASHBOARDS.IP_CONFLICT.SIDE_PANEL.EDIT')}
            </Button>
          </>
        }
      />
      <AnchoredLayer anchor={button} isOpen={isOpen} onClose={close}>
        <div className="tvx-profile-dropdown">
          <ManageMonitoringProfile
            metric={IP_CONFLICT_METRIC}
            profile={profile}
            canOnlyEditContactChannels
            onCloseDropDown={close}
          >
            <MonitoringProfileConfiguration />
          </ManageMonitoringProfile>
        </div>
      </AnchoredLayer>
    </TitledCard>
  );
}
