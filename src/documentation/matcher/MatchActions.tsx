/*
 * Offers two actions for the ticked devices: creating assets for those without one, and ending the
 * matches of the others. Each asks for confirmation, looks the devices up again and hands them to
 * changeMatches, which writes the changes, counts the progress and reports through tell. That
 * progress is kept for each site outside of the components, so the buttons are also disabled for
 * work that was started before the screen was left and opened again.
 */
import { useAnswer } from '@/api/useAnswer';
import { useTellOutcome } from '@/components/outcome/outcomeContext';
import { Button } from '@/kit/Button';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate } from '../documentation.texts';
import { organizations } from '../documentationQuestions';
import type { DocumentationSystem } from '../documentationSystems';
import { createAssets, removeMatches, workOn } from './changeMatches';
import type { MatchContext } from './useMatches';

interface MatchActionsProps {
  system: DocumentationSystem;
  context: MatchContext;
  deviceIds: readonly number[];
}

const BULK = 'EXTERNAL_INTEGRATIONS.DOCUMENTATION_SYSTEM.CONFIGURATION_BULK_POPUP';

/** What can be done with the ticked devices: each button counts those that it is for. */
export function MatchActions({ system, context, deviceIds }: MatchActionsProps) {
  const tell = useTellOutcome();
  // Needed for the name of the organization in the questions only, so nothing waits for it: words
  // has a general wording until the name is known.
  const { answer } = useAnswer(organizations(system.id));
  const work = useLive(() => workOn(context.siteId));
  // Looks the ids up at each call, so the devices are as they are at that moment. An id without a
  // device adds nothing, since flatMap drops the empty array.
  const ticked = () => deviceIds.flatMap((id) => inject('deviceService').getDevice(id) ?? []);
  // Counts only devices that are found. With five ticked ids, one of them gone and three devices
  // with a linkedAsset, matched is 3 and unmatched is 1.
  const { matched, unmatched } = useLive(() => {
    const devices = ticked();
    const matched = devices.filter(({ linkedAsset }) => linkedAsset).length;
    return { matched, unmatched: devices.length - matched };
  });
  const words = {
    documentationName: system.name,
    asset: system.singleAsset,
    assets: system.assets,
    organization:
      answer?.find(({ uid }) => uid === context.organizationUid)?.name ??
      translate('DOCUMENTATION.THE', { word: system.singleOrganization }),
  };

  async function remove() {
    const isSure = await inject('tvxPopup').confirm({
      type: 'negative',
      title: `${translate(`${BULK}.REMOVE_MATCH`, { count: matched })}?`,
      subTitle: translate('DOCUMENTATION.REMOVE_MATCHES_SURE', { ...words, count: matched }),
      okText: translate('DOCUMENTATION.YES_REMOVE'),
      okType: 'tvx-destructive',
    });
    if (isSure) {
      // Looked up after the answer, since matches may have changed while the question was open.
      // The number of devices can therefore differ from the one in the question. removeMatches
      // takes the linkedAsset they have now as what the user has seen.
      const devices = ticked().filter(({ linkedAsset }) => linkedAsset);
      await removeMatches(context, devices, tell);
    }
  }

  async function create() {
    const isSure = await inject('tvxPopup').confirm({
      type: 'positive',
      title: `${translate(`${BULK}.NEW_CONFIGURATIONS_BUTTON`, { ...words, count: unmatched })}?`,
      subTitle: translate('DOCUMENTATION.CREATE_ASSETS_SURE', { ...words, count: unmatched }),
      okText: translate('DOCUMENTATION.YES_CREATE'),
      okType: 'tvx-positive',
    });
    if (isSure) {
      // Leaves out devices that got an asset while the question was open. createAssets reads the
      // matches once more, because a colleague's match may not have reached these objects yet.
      const devices = ticked().filter(({ linkedAsset }) => !linkedAsset);
      await createAssets(context, devices, tell);
    }
  }

  // Work exists from its start, with nothing ended yet, so both buttons are disabled before the
  // first device is written and come back when changeAll removes its entry.
  return (
    <div className="tvx-match-actions">
      <Button
        width="grow"
        data-testid="create-assets"
        variant="positive"
        disabled={unmatched === 0 || work !== null}
        onClick={() => void create()}
      >
        {translate(`${BULK}.NEW_CONFIGURATIONS_BUTTON`, { ...words, count: unmatched })}
      </Button>
      <Button
        width="grow"
        data-testid="remove-match"
        disabled={matched === 0 || work !== null}
        onClick={() => void remove()}
      >
        {translate(`${BULK}.REMOVE_MATCH`, { count: matched })}
      </Button>
      {work && <p>{translate('DOCUMENTATION.PROGRESS', work)}</p>}
    </div>
  );
}
