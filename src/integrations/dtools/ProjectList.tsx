/*
 * Shows the projects that the import flow holds and lets the user pick the one that is the open
 * site. The list usually arrives already read by the screen that asks for the key; it is read
 * again on a return from pairing or on request. A choice is noted in the flow before the pairing
 * screen opens.
 */
import { useRouter } from '@uirouter/react';
import { useEffect, useEffectEvent, useState } from 'react';
import { cameFrom } from '@/components/cameFrom';
import { Button } from '@/kit/Button';
import { CardRow } from '@/kit/cards/CardRow';
import { TitledCard } from '@/kit/cards/TitledCard';
import { momentText } from '@/platform/dates';
import { inject } from '@/platform/injector';
import { useLifetime } from '@/platform/lifetime';
import { useLive } from '@/platform/live';
import { SettingsPage } from '@/sites/site/settings/SettingsPage';
import { translate } from './dtools.texts';
import type { PlannedProject } from './dtoolsService';
import { askToRetry, chooseProject, currentImport, readProjects } from './importFlow';

/** The projects of the planning service, of which one is the open site. */
export function ProjectList() {
  const { stateService } = useRouter();
  const screen = useLifetime();
  const [isBack] = useState(() => Boolean(cameFrom(['app.agent.dtools_pair_devices'])));
  // Only the key screen and the pairing screen lead here properly; any other way in goes back to
  // the site.
  const [isOnItsWay] = useState(() => isBack || Boolean(cameFrom(['app.agent.dtools_activate'])));
  const [flow, setFlow] = useState(currentImport);
  const { agentName, timezone } = useLive(() => {
    const site = inject('agentService').getCurrentAgent();
    return { agentName: site?.display_name, timezone: site?.timezone };
  });

  // A silent refresh leaves out the message of success, but an empty list still brings up the
  // offer to retry.
  async function refresh(isSilent: boolean) {
    if (!flow) return;
    const projects = await readProjects(flow.apiKey, { isSilent });
    // Without projects the list on show stays as it is. The second check keeps a late reply from
    // prompting on a screen that is gone.
    if (!projects || screen.aborted) return;
    // The flow is fetched again after readProjects, so that the list and its time of reading are
    // drawn from the same state.
    setFlow(currentImport());
    if (projects.length === 0) await offerRetry();
    else if (!isSilent) inject('globalLoaderService').showSuccess(translate('DTOOLS.UPDATED'));
  }
  // Calls refresh, which may call this again: the two alternate until projects arrive, the user
  // declines, a read brings no result or the screen is gone.
  async function offerRetry() {
    if (await askToRetry()) await refresh(false);
  }

  const begin = useEffectEvent(() => {
    // After a reload nothing is known any more.
    if (!flow || !isOnItsWay) stateService.go('app.agent', {}, { location: 'replace' });
    else if (isBack) void refresh(true);
    else if (flow.projects.length === 0) void offerRetry();
  });
  useEffect(() => void begin(), []);

  function open(project: PlannedProject) {
    // Must come before the change of state, since PairDevices turns back when no project is
    // chosen.
    chooseProject(project);
    stateService.go('app.agent.dtools_pair_devices');
  }

  if (!flow || !isOnItsWay) return null;
  return (
    <SettingsPage
      title={translate('DTOOLS.PROJECT_LIST.TITLE', { agentName })}
      wayBack={{ to: 'app.agent', label: translate('DTOOLS.BACK') }}
    >
      <TitledCard
        title={translate('DTOOLS.PROJECTS')}
        count={flow.projects.length}
        hint={translate('DTOOLS.READ_AT', { time: momentText(flow.readAt, timezone) })}
        actions={
          <Button type="option" onClick={() => void refresh(false)}>
            {translate('DTOOLS.REFRESH')}
          </Button>
        }
      >
        {flow.projects.length === 0 && <p>{translate('DTOOLS.NO_PROJECTS')}</p>}
        <ul>
          {flow.projects.map((project) => (
            <CardRow key={project.Id} name={project.Name ?? project.Id} hint={project.Client}>
              <Button type="option" onClick={() => open(project)}>
                {translate('DTOOLS.CHOOSE')}
              </Button>
            </CardRow>
          ))}
        </ul>
      </TitledCard>
    </SettingsPage>
  );
}
