/*
 * The catalogue of alert events gives the rows, and the rules of one profile decide which switches
 * are on. A press goes to switchRule for that profile, and the live reading of its rules brings
 * the result back to the rows.
 */
import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { alertEvents } from '../profiles/deviceAlertEvents';
import { switchRule, toldByRules } from '../profiles/rules';
import { ToldSwitches } from '../switches/ToldSwitches';
import { translate } from './deviceAlerts.texts';

/** Which events a profile tells, and how. */
export function ProfileRules({ profileId }: { profileId: number }) {
  // A profile that is not found counts as having no rules, so the rows of events still appear.
  const rules = useLive(() => inject('alertService').getAlertById(profileId)?.event_handlers ?? []);
  return (
    <Loaded reply={useAnswer(alertEvents())}>
      {(events) => (
        <ToldSwitches
          title={translate('ALERTS.EVENT')}
          rows={events.map(({ id, name }) => ({
            id: String(id),
            label: name,
            told: toldByRules(rules, id),
          }))}
          onSwitch={(id, medium, isOn) => switchRule(profileId, Number(id), medium, isOn)}
          failed="ALERT.UNABLE_UPDATE_ALERT_PROFILE_RULES"
        />
      )}
    </Loaded>
  );
}
