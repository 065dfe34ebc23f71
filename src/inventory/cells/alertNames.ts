import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate } from '../inventory.texts';

const byName = new Intl.Collator('en', { numeric: true });

/**
 * The shared alerts behind these ids. Of a site that a colleague shares, those of the colleague are only
 * counted.
 */
export function useAlertNames(ids: readonly number[], isShared: boolean) {
  const known = useLive(() =>
    (inject('userService').getUser().getEventProfiles() ?? [])
      .filter(({ id }) => ids.includes(id))
      .map(({ name }) => name),
  );
  const foreign = isShared ? ids.length - known.length : 0;
  return {
    areForeign: foreign > 0,
    names:
      foreign > 0
        ? [
            translate('INVENTORY_DASHBOARD.DEVICES.ALERTS_CELL.EXTERNAL_TEAM_PROFILES', {
              count: foreign,
            }),
          ]
        : known.toSorted(byName.compare),
  };
}

/** Why nobody but its owner changes the alerts of a site. */
export const explainForeignAlerts = (agentName: string | undefined) =>
  void inject('tvxPopup').alert({
    title: translate('INVENTORY_DASHBOARD.DEVICES.ALERTS_CELL.NO_ALERTS_POPUP_TITLE'),
    subTitle: translate('INVENTORY_DASHBOARD.DEVICES.ALERTS_CELL.NO_ALERTS_POPUP_MESSAGE', {
      agentName,
    }),
  });
