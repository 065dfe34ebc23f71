/*
 * Opens the chooser of shared alerts, either for one site or device or for a selection. The
 * chooser is loaded on first need and receives callbacks. For a single thing this code does the
 * writing itself and reports afterwards; for a selection the caller writes, and the changes are
 * queued.
 */
import { neededScript } from '@/components/neededScript';
import type { Device } from '@/domain/devices/Device';
import type { Agent } from '@/domain/sites/Agent';
import { openLayer } from '@/kit/layers/openLayer';
import { bindSharedAlert } from './bindSharedAlert';
import { findWatched } from './findWatched';
import { removeFrom } from './sharedAlertService';
import { translate } from './sharedAlerts.texts';

/**
 * Adds the service to the injector's types, so that `inject` knows its name; this declares a type
 * and registers nothing at run time.
 */
declare module '@/platform/injector' {
  interface Services {
    eventProfileSelectorService: typeof eventProfileSelectorService;
  }
}

const loadChooser = () => neededScript(() => import('./SharedAlertChooser'));

/** Where people choose which shared alerts watch something. */
export const eventProfileSelectorService = {
  /** For a device, or without an id for the open site. Tells when something was changed. */
  async openSelectionModal(deviceId: number | undefined, onChange: () => void): Promise<void> {
    const { SharedAlertChooser } = await loadChooser();
    const watched = findWatched(deviceId);
    if (!watched) return;
    // Receives a write that is already under way. `onChange` runs only if it succeeds; a failure
    // passes on to the chooser.
    const change = async (write: Promise<unknown>) => {
      await write;
      onChange();
    };
    openLayer(SharedAlertChooser, {
      title: translate('SHARED_ALERTS.CHOOSE_FOR', { name: nameOf(watched) }),
      readWatched: () => [watched],
      onAdd: (profileId) => change(bindSharedAlert(profileId, watched)),
      onRemove: (profileId) => change(removeFrom(profileId, [watched])),
    });
  },

  /** For a selection, whose owner writes what is chosen. */
  async openSelectionModalForEditColumn(
    items: readonly (Agent | Device)[],
    onAdd: (profileId: number) => Promise<unknown>,
    onRemoveAll: () => Promise<unknown>,
    onRemove: (profileId: number) => Promise<unknown>,
  ): Promise<void> {
    const { SharedAlertChooser } = await loadChooser();
    // One queue for all three callbacks, so a removal also waits for an addition begun before it.
    const inTurn = createQueue();
    openLayer(SharedAlertChooser, {
      title: translate('SHARED_ALERTS.CHOOSE_FOR_MANY', {
        count: items.length,
        isDevice: items[0]?.className === 'Device',
      }),
      readWatched: () => items,
      onAdd: inTurn(onAdd),
      onRemove: inTurn(onRemove),
      onRemoveAll: inTurn(onRemoveAll),
    });
  },
};

const nameOf = (watched: Agent | Device) =>
  watched.className === 'Device' ? watched.enriched_name : watched.display_name;

/** A change is worked out from what the one before has left. */
function createQueue() {
  let last: Promise<unknown> = Promise.resolve();
  return <Args extends unknown[]>(change: (...args: Args) => Promise<unknown>) =>
    (...args: Args): Promise<unknown> => {
      const next = () => change(...args);
      // Passing `next` twice starts the change whether the one before succeeded or failed. If
      // adding 5 fails while removing 8 waits, the caller of the first sees the rejection and the
      // removal still runs.
      last = last.then(next, next);
      return last;
    };
}
