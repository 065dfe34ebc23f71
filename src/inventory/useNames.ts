/*
 * Gathers names from the Redux store, the user services and server answers into one set of lookup
 * functions. `useInventoryList` hands them to `filtersOf` inside a `useMemo`, so a new object here
 * means that the filters of a table are worked out again. Until a source has answered, its lookups
 * give undefined rather than fail.
 */
import { useMemo } from 'react';
import { shallowEqual, useSelector } from 'react-redux';
import { knownSharedAlerts } from '@/alerts/shared/sharedAlerts';
import { useAnswer } from '@/api/useAnswer';
import { selectSiteLabels } from '@/domain/sites/siteLabels';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { softwareIntegrations } from './integrations/softwareIntegrations';
import type { Names } from './searchColumn';

/** What saved filters speak of by id. The same object until one of the names changes. */
export function useNames(): Names {
  // Sites change all the time, their names hardly ever.
  const sites = useSelector(selectSiteLabels, shallowEqual);
  useAnswer(knownSharedAlerts());
  // Only the id and the name are taken, as nothing else of a profile is looked up below.
  const profiles = useLive(() =>
    inject('userService')
      .getUser()
      .getEventProfiles()
      ?.map(({ id, name }) => ({ id, name })),
  );
  const { answer: integrations } = useAnswer(softwareIntegrations());
  const types = useLive(() => inject('userTypeService').data.user_types);
  const keepers = useLive(() =>
    inject('userService')
      .getUser()
      .getRoleCandidates('keeper')
      .map(({ name }) => name),
  );

  return useMemo(() => {
    // A missing list makes an empty map, so no separate check is needed while profiles or
    // integrations are absent.
    const alerts = new Map(profiles?.map(({ id, name }) => [id, name]));
    const kinds = new Map(integrations?.map(({ name, type }) => [name, type]));
    return {
      site: (id) => sites[id],
      // Map keys are compared without conversion, so an id that arrives as the text "12" must
      // become the number 12 to be found.
      alertProfile: (id) => alerts.get(Number(id)),
      deviceType: (id) => types[Number(id)]?.label,
      // Gives the id of the group as a text, or undefined if the type is unknown or has no group.
      typeGroup: (id) => types[Number(id)]?.group?.id.toString(),
      integrationKind: (name) => kinds.get(String(name)),
      isKeeper: (name) => keepers.includes(String(name)),
    };
  }, [sites, profiles, integrations, types, keepers]);
}
