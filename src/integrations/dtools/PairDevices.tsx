/*
 * Loads the planned items of the chosen project, lets PlannedItems pair them with devices and
 * sends the pairs to the import. PairDevices guards the way in: the API key and the project come
 * from the import flow, and without a chosen project it leads back to the site. PairedProject then
 * does the reading, the retrying and the sending.
 */
import { useRouter } from '@uirouter/react';
import { useEffect, useEffectEvent, useState } from 'react';
import { soundRecords } from '@/api/soundRecords';
import { ErrorPlaceholder } from '@/components/ErrorPlaceholder';
import { sendWithLoader } from '@/devices/actions/sendWithLoader';
import { siteLifetime } from '@/domain/sites/siteLifetime';
import { useOpenSiteId } from '@/domain/sites/useOpenSiteId';
import { LoadingBox } from '@/kit/LoadingBox';
import { inject } from '@/platform/injector';
import { agentImportDataHandler } from '@/requests/integrations/agentImportDataHandler';
import { SettingsPage } from '@/sites/site/settings/SettingsPage';
import { translate } from './dtools.texts';
import type { PlannedItem, PlannedProject } from './dtoolsService';
import { currentImport } from './importFlow';
import { PlannedItems } from './PlannedItems';

const PROJECTS = 'app.agent.dtools_projects';

/** Which device each planned item of a project has become. */
export function PairDevices() {
  const { stateService } = useRouter();
  // Read once on mounting, so the key and the project stay the same while the screen is open.
  const [flow] = useState(currentImport);
  const leave = useEffectEvent(() => {
    if (!flow?.chosen) stateService.go('app.agent', {}, { location: 'replace' });
  });
  useEffect(() => leave(), []);
  // Draws nothing while the effect above leads away.
  if (!flow?.chosen) return null;
  return <PairedProject apiKey={flow.apiKey} project={flow.chosen} />;
}

interface PairedProjectProps {
  apiKey: string;
  project: PlannedProject;
}

function PairedProject({ apiKey, project }: PairedProjectProps) {
  const { stateService } = useRouter();
  const siteId = useOpenSiteId();
  // Only its change matters: it stands among the effect's dependencies, so raising it asks again.
  const [attempt, setAttempt] = useState(0);
  // Undefined while loading, 'FAILED' after a refusal, otherwise the items.
  const [items, setItems] = useState<PlannedItem[] | 'FAILED'>();

  // Not a question of the usual kind: a refused one would stand in the log.
  // biome-ignore lint/correctness/useExhaustiveDependencies: each attempt asks anew
  useEffect(() => {
    // Belongs to this run of the effect. The cleanup clears it, so a late reply to an earlier
    // project or attempt cannot overwrite a newer one. A failure is also ignored once the site's
    // lifetime has ended.
    let isHere = true;
    inject('dtoolsService')
      .getProjectById(apiKey, project.Id)
      .then(
        ({ Items }) => isHere && setItems(soundRecords(Items, 'Planned items', ['Id'])),
        () => isHere && !siteLifetime.signal.aborted && setItems('FAILED'),
      );
    return () => {
      isHere = false;
    };
  }, [apiKey, project.Id, attempt]);

  async function importItems(paired: ReadonlyMap<string, number>) {
    if (!Array.isArray(items)) return false;
    // Items without a device are left out. The test is for undefined rather than for a falsy
    // value, so a device with id 0 would still go along. With three items and one pair, devices
    // has one entry.
    const devices = items.flatMap(({ Id, Name, Manufacturer, Model, Room }) => {
      const device_id = paired.get(Id);
      return device_id === undefined
        ? []
        : {
            device_id,
            item_id: Id,
            name: Name,
            manufacturer: Manufacturer,
            model: Model,
            room: Room,
          };
    });
    const isImported = await sendWithLoader(
      () =>
        agentImportDataHandler.importDataFromDtools(siteId, {
          project: { id: project.Id, name: project.Name },
          devices,
        }),
      {
        loading: 'DTOOLS.PAIR.IMPORTING',
        done: 'DTOOLS.PAIR.IMPORTED',
        failed: 'DTOOLS.PAIR.NOT_IMPORTED',
      },
    );
    // The only way here leads from the projects. Whoever went Back while it took is there already.
    if (isImported && stateService.is('app.agent.dtools_pair_devices')) history.back();
    // Tells PlannedItems whether its button may be used again.
    return isImported;
  }

  return (
    <SettingsPage
      title={project.Name ?? project.Id}
      subtitle={translate('DTOOLS.PAIR.HINT')}
      wayBack={{ to: PROJECTS, label: translate('DTOOLS.PROJECTS') }}
    >
      {items === undefined && <LoadingBox loading center="both" width="100%" />}
      {items === 'FAILED' && (
        <ErrorPlaceholder
          show
          onTryAgainClickCallback={() => {
            // Clearing the failure brings the loading box back until the new attempt is answered.
            setItems(undefined);
            setAttempt(attempt + 1);
          }}
        />
      )}
      {Array.isArray(items) && <PlannedItems items={items} onImport={importItems} />}
    </SettingsPage>
  );
}
