/*
 * Shows the shared alerts of a selection and opens the selector in which they are added, cleared
 * or taken off. Adding and clearing are one change for the whole selection. Taking one off is not,
 * as the items may have different alerts left, so takeOff first reads what watches them now and
 * then makes an edit for each group. All three go through run.
 */
import {
  type TellOutcome,
  tellTogether,
  useTellOutcome,
} from '@/components/outcome/outcomeContext';
import type { Device } from '@/domain/devices/Device';
import type { Agent } from '@/domain/sites/Agent';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate } from './bulk.texts';
import { ColumnProperty } from './ColumnProperty';
import { type SharedAlertsValue, type WatchedNow, withoutAlert } from './summarizeSharedAlerts';

/**
 * The first form names the complete list, so an empty one leaves no alerts; the second adds to
 * what each item has already.
 */
type AlertChange = { event_profile_ids: number[] } | { event_profile_ids_add: number[] };

interface SharedAlertsLineProps {
  value: SharedAlertsValue | undefined;
  isBusy: boolean;
  readItems: () => readonly (Agent | Device)[];
  /** Which alerts watch these by now. */
  readNow: (ids: readonly number[]) => Promise<readonly WatchedNow[]>;
  /** Changes these items; without ids the whole selection. */
  onChange: (
    change: AlertChange,
    what: string,
    ids?: readonly number[],
    tell?: TellOutcome,
  ) => Promise<unknown>;
  run: (action: () => Promise<unknown>) => Promise<boolean>;
}

/** Which shared alerts watch a selection, and the way to choose others. */
export function SharedAlertsLine({
  value,
  isBusy,
  readItems,
  readNow,
  onChange,
  run,
}: SharedAlertsLineProps) {
  // Without a list of alerts, or with an empty one, there is nothing to choose and the line can't
  // be edited.
  const hasAlerts = useLive(() =>
    Boolean(inject('userService').getUser().getEventProfiles()?.length),
  );
  const tell = useTellOutcome();
  const what = translate('EDIT_COLUMN.SHARED_ALERTS');

  function choose() {
    // Read once per opening: the selector and a later takeOff work with the same items.
    const items = readItems();
    void inject('eventProfileSelectorService').openSelectionModalForEditColumn(
      items,
      (id) => run(() => onChange({ event_profile_ids_add: [id] }, what)),
      () => run(() => onChange({ event_profile_ids: [] }, what)),
      (id) => run(() => takeOff(id, items)),
    );
  }

  async function takeOff(alertId: number, items: readonly (Agent | Device)[]): Promise<void> {
    // Items that don't have this alert are left out, so they are neither read nor changed.
    const watched = items.filter(({ event_profile_ids }) => event_profile_ids.includes(alertId));
    // The items date from the opening of the selector and their alerts may have changed since. The
    // lists to keep are therefore worked out from a fresh reading.
    const edits = withoutAlert(await readNow(watched.map(({ id }) => id)), alertId);
    // Each edit becomes a function that gets its own tellPart, which lets tellTogether bring the
    // outcomes of several edits together.
    await tellTogether(
      tell,
      edits.map(
        ({ ids, change }) =>
          (tellPart) =>
            onChange(change, what, ids, tellPart),
      ),
    );
  }

  return (
    <ColumnProperty
      property={what}
      value={value}
      isBusy={isBusy}
      onEdit={hasAlerts ? choose : undefined}
    />
  );
}
