import { changeRecord } from '@/api/changeRecord';
import { noteWrite } from '@/domain/core/acceptedWrites';
import { inject } from '@/platform/injector';
import { rootScope } from '@/platform/rootScope';
import type { AlertData } from './alertData';
import { type AlertRule, alertProfileHandler } from './alertProfileHandlers';

declare module '@/platform/rootScope' {
  interface RootEvents {
    /** The rules of an alert profile were saved. */
    alertEventsUpdatedEvent: [];
  }
}

type RuleKey = Pick<AlertRule, 'event_id' | 'medium_id'>;

const without = (rules: readonly AlertRule[], { event_id, medium_id }: RuleKey): AlertRule[] =>
  rules.filter((rule) => rule.event_id !== event_id || rule.medium_id !== medium_id);

/** Which events the profiles of the open site tell. Each change is saved at once. */
export function createProfileRules(data: AlertData, siteId: () => number) {
  /** Many devices may follow the profile, and other windows change it too: only the one rule is changed. */
  async function updateAlertEvents(
    profileId: number,
    change = (rules: AlertRule[]): AlertRule[] => rules,
  ): Promise<void> {
    const id = siteId();
    const rules = await changeRecord(
      `alert profile ${profileId} of site ${id}`,
      async () => {
        const profiles = await alertProfileHandler.getProfiles(id);
        return profiles.find((profile) => profile.id === profileId)?.event_handlers;
      },
      change,
      (changed) => alertProfileHandler.setRules(id, profileId, changed),
    );
    noteWrite(`alert profiles of site ${id}`);
    const profile = data.alerts[profileId];
    // Another site may have been opened meanwhile.
    if (!profile || inject('agentService').getCurrentAgentID() !== id) return;
    profile.event_handlers = rules;
    rootScope.$broadcast('alertEventsUpdatedEvent');
  }

  return {
    updateAlertEvents,
    addAlertEventHandler: (profileId: number, rule: AlertRule): Promise<void> =>
      updateAlertEvents(profileId, (rules) => [...without(rules, rule), rule]),
    removeAlertEventHandler: (profileId: number, rule: RuleKey): Promise<void> =>
      updateAlertEvents(profileId, (rules) => without(rules, rule)),
  };
}
