/*
 * Adds, renames, deletes and moves dashboards, asking people first where a name or their consent
 * is needed. After its request each action adjusts the shared answer of `monitoringDashboards` by
 * `changeAnswer`, so that the list shows the outcome without waiting for another read; a move does
 * so before its request, too. Deleting also removes the stored layout of the grid.
 */
import { goneAnyway } from '@/api/goneAnyway';
import { savedAnyway } from '@/api/savedAnyway';
import { changeAnswer, renewAnswers } from '@/api/sessionAnswers';
import { write } from '@/api/write';
import { askForText } from '@/kit/form/askForText';
import { tvxPopup } from '@/kit/layers/tvxPopup';
import { $localStorage } from '@/platform/localStorage';
import { track } from '@/platform/track';
import {
  dashboardOrder,
  monitoringDashboardHandler,
} from '@/requests/dashboards/dashboardRequests';
import {
  type MonitoringDashboard,
  monitoringDashboards,
  readDashboards,
} from '@/requests/dashboards/dashboards';
import { translate } from '../dashboards.texts';
import { layoutEntry } from '../grid/storedLayout';
import { hasErrorDashboardName } from './dashboardName';

const MOST_DASHBOARDS = 50;

const renews = [monitoringDashboards];

/** A name is checked and stored as it was typed. */
const asTyped = { keepsBlanks: true, takesAnyLength: true };

/** Asks for its name; `onCreated` gets the id of the new one, unless somebody has gone on meanwhile. */
export function addDashboard(
  dashboards: readonly MonitoringDashboard[],
  onCreated: (id: number) => void,
): void {
  // The fiftieth can still be added; with 50 in the list, people get the alert and no question for
  // a name.
  if (dashboards.length >= MOST_DASHBOARDS) {
    void tvxPopup.alert({
      title: translate('MONITORING_DASHBOARDS.LIMIT_REACHED'),
      subTitle: translate('MONITORING_DASHBOARDS.LIMIT_REACHED_EXPLAINATION'),
    });
    return;
  }
  // If the dialog is closed before the reply arrives, the new dashboard still joins the list, but
  // `onCreated` isn't called and the selection doesn't jump.
  let isAwaited = true;
  const { closed } = askForText({
    icon: 'plus',
    title: translate('MONITORING_DASHBOARDS.CREATE'),
    label: translate('MONITORING_DASHBOARDS.DASHBOARDS.DASHBOARD_NAME'),
    ...asTyped,
    problemOf: (name) => hasErrorDashboardName(name, dashboards),
    submitText: translate('CREATE'),
    failed: 'MONITORING_DASHBOARDS.NOT_CREATED',
    renews,
    async onSubmit(name) {
      const { id } = await monitoringDashboardHandler.createDashboard(name);
      track('MONITORING_DASHBOARDS_ADD');
      changeAnswer(monitoringDashboards(), (known) => [...known, { id, name }]);
      if (isAwaited) onCreated(id);
    },
  });
  void closed.then(() => {
    isAwaited = false;
  });
}

export function renameDashboard(
  { id, name: former }: MonitoringDashboard,
  dashboards: readonly MonitoringDashboard[],
): void {
  // Read at the time of the call, whereas `former` and `dashboards` date from the opening of the
  // dialog. Undefined when the id is no longer in the list.
  const readName = async () => (await readDashboards()).find((one) => one.id === id)?.name;
  askForText({
    icon: 'edit',
    title: translate('MONITORING_DASHBOARDS.EDIT.NAME'),
    label: translate('MONITORING_DASHBOARDS.DASHBOARDS.DASHBOARD_NAME'),
    text: former,
    ...asTyped,
    // The unchanged name has to pass here, because `dashboards` contains this one as well and
    // would report it as taken.
    problemOf: (name) => (name === former ? undefined : hasErrorDashboardName(name, dashboards)),
    submitText: translate('KIT.SAVE'),
    failed: 'MONITORING_DASHBOARDS.NOT_RENAMED',
    renews,
    async onSubmit(name, compare) {
      // Has to come before the request: afterwards the name that is read would be the new one and
      // tell nothing about a change by somebody else.
      compare(await readName());
      await savedAnyway(
        monitoringDashboardHandler.renameDashboard(id, name),
        async () => (await readName()) === name,
      );
      changeAnswer(monitoringDashboards(), (known) =>
        known.map((one) => (one.id === id ? { ...one, name } : one)),
      );
    },
  });
}

/** Asks first. Resolves with whether it has gone; `onStart` is told once somebody is sure. */
export async function deleteDashboard(
  { id, name }: MonitoringDashboard,
  onStart: () => void,
): Promise<boolean> {
  const isSure = await tvxPopup.confirm({
    type: 'negative',
    iconClass: 'delete',
    title: translate('MONITORING_DASHBOARDS.EDIT.DELETE'),
    subTitle: translate('MONITORING_DASHBOARDS.CONFIRM_DELETE', { name }),
    okText: translate('MONITORING_DASHBOARDS.EDIT.DELETE'),
    okType: 'tvx-destructive',
  });
  if (!isSure) return false;
  onStart();
  return write(
    async () => {
      // Layout and list come after the request: if this throws, neither is touched and the
      // dashboard keeps its tiles.
      await goneAnyway(monitoringDashboardHandler.deleteDashboard(id));
      $localStorage.remove(layoutEntry(id), true);
      changeAnswer(monitoringDashboards(), (known) => known.filter((one) => one.id !== id));
    },
    {
      failed: 'MONITORING_DASHBOARDS.NOT_DELETED',
      renews,
      tracks: ['MONITORING_DASHBOARDS_DELETE'],
    },
  );
}

/**
 * Grows with each move, so that a finished one can tell whether another has begun since.
 */
let moves = 0;

/** Shows the new order at once; refused, the stored one comes back. */
export async function moveDashboard(id: number, place: number): Promise<void> {
  const showMoved = () =>
    changeAnswer(monitoringDashboards(), (known) => {
      // `place` counts without the moved one: 9 to place 0 in [4, 7, 9] leaves [4, 7] and gives
      // [9, 4, 7], with `display_order` 0, 1 and 2. An id that has gone adds nothing.
      const others = known.filter((one) => one.id !== id);
      const moved = known.filter((one) => one.id === id);
      return [...others.slice(0, place), ...moved, ...others.slice(place)].map((one, at) => ({
        ...one,
        display_order: at,
      }));
    });
  showMoved();
  const ownMove = ++moves;
  const move = async () => {
    await dashboardOrder(id, place);
    // What was being read may have brought the former order back. People may have moved another one since.
    if (moves === ownMove) showMoved();
  };
  const isStored = await write(move, { failed: 'MONITORING_DASHBOARDS.NOT_MOVED', renews });
  if (!isStored) renewAnswers(renews);
}
