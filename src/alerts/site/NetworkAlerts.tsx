/*
 * Lists the network events the person may be told of, with a switch for each medium, and below
 * them the speed limits if slow internet is among them. The events are narrowed first by the
 * caller and then by the person's rights; the stored alerts, asked for again each minute, say
 * which switches are on. A flip comes back through change, which creates or deletes the alert and
 * counts it on certain screens.
 */
import { useOpenSiteId } from '@/domain/sites/useOpenSiteId';
import '../switches/switches.texts';
import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import { mayBeToldOf } from '@/domain/people/userRights';
import { Card } from '@/kit/Card';
import { ONE_MINUTE } from '@/platform/dates';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import type { ContactType } from '@/requests/devices/deviceTcpServices';
import type { SiteAlertName, SiteAlerts } from '../profiles/alertProfileHandlers';
import { ToldSwitches } from '../switches/ToldSwitches';
import { trackAlert } from '../switches/trackAlert';
import { networkAlerts } from './networkAlertsQuestion';
import { networkEvents } from './networkEvents';
import { SpeedThresholds } from './SpeedThresholds';
import { translate } from './siteAlerts.texts';
import { fillThresholds, speedThresholds } from './speedLimits';

/** Elsewhere the same switches are not counted. */
const COUNTED_ON = ['app.agent.alerts', 'app.agent.nettools'];

interface NetworkAlertsProps {
  /** Those that belong to the screen around it; without them all. */
  events?: readonly SiteAlertName[];
}

/** Who is told what about the network of the open site. */
export function NetworkAlerts({ events }: NetworkAlertsProps) {
  const siteId = useOpenSiteId();
  const known = useAnswer(networkAlerts(siteId), { every: ONE_MINUTE });
  // Events without a rule are open to everybody. Where there is one, only a plain true lets the
  // event in, so an undecided right hides it.
  const offered = useLive(() => {
    const user = inject('userService').getUser();
    return networkEvents
      .filter(({ name }) => !events || events.includes(name))
      .filter(({ rule }) => !rule || mayBeToldOf(user, rule) === true)
      .map(({ name }) => name);
  });
  // Without this event neither the limits are asked for nor their card is shown.
  const knowsSpeed = offered.includes('network-performance-decay');
  const { answer: speeds } = useAnswer(knowsSpeed ? speedThresholds(siteId) : undefined);

  // The switches hand back the row id as a plain string, so the event is looked up again to get
  // its typed name and its subject; an unknown name changes nothing.
  async function change(name: string, medium: ContactType, isOn: boolean) {
    const event = networkEvents.find((one) => one.name === name);
    if (!event) return;
    const { createAgentAlert, deleteAgentAlert } = inject('alertService');
    const isAboutSpeed = event.name === 'network-performance-decay';
    // Without both speeds nobody could say what is slow.
    if (isOn && isAboutSpeed && speeds?.download && speeds.upload)
      void fillThresholds(siteId, speeds);
    // If this fails, the error reaches ToldSwitches through the returned promise, and nothing is
    // counted. The limits above are not waited for, so they don't hold up the alert.
    await (isOn ? createAgentAlert : deleteAgentAlert)(event.name, medium);
    const isCounted = COUNTED_ON.includes(inject('router').globals.current.name ?? '');
    if (!event.subject || !isCounted) return;
    trackAlert(`NETWORK_PERFORMANCE_ALERT_${isOn ? 'SET' : 'UNSET'}_${event.subject}`, medium);
  }

  // Events are named with hyphens, the stored alerts with underscores: network-performance-decay
  // is looked up as network_performance_decay. An alert that is not stored yet counts as an empty
  // record.
  return (
    <>
      <Loaded reply={known}>
        {(alerts) => (
          <Card Component="section" flexDirection="column" p={5}>
            <ToldSwitches
              title={translate('ALERTS.NETWORK')}
              rows={networkEvents
                .filter(({ name }) => offered.includes(name))
                .map(({ name, label }) => ({
                  id: name,
                  label: translate(label),
                  told: alerts[name.replaceAll('-', '_') as keyof SiteAlerts] ?? {},
                }))}
              onSwitch={change}
              failed="ALERTS.NOT_CHANGED"
            />
          </Card>
        )}
      </Loaded>
      {knowsSpeed && <SpeedThresholds siteId={siteId} />}
    </>
  );
}
