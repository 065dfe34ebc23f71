import { keptQuestion } from '@/api/question';
import { deviceLink } from '@/components/deviceLink';
import { useIsStateUnknown } from '@/components/useIsStateUnknown';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';

export type NodeKind = 'zigbee' | 'cresnet';

/**
 * What hangs on the controllers of the open site. The device service reads it every minute and keeps it;
 * here it is only asked for until there is a first answer.
 */
export const zigbeeControllers = keptQuestion(
  'zigbeeControllers',
  (_lifetime, _siteId: number) => inject('deviceService').readZigbeeNodes(),
  {
    isLasting: true,
    kept: () =>
      ifRead('zigbee', ({ zigbeeDevices }) =>
        zigbeeDevices.flatMap(
          ({ controller_id, nodes, channel, password_error, isAuthenticated }) => {
            const controller = describe(controller_id);
            const isRefused = Boolean(password_error);
            const isLocked = isAuthenticated === false;
            return controller ? { ...controller, nodes, channel, isRefused, isLocked } : [];
          },
        ),
      ),
  },
);

export const cresnetControllers = keptQuestion(
  'cresnetControllers',
  (_lifetime, _siteId: number) => inject('deviceService').readCresnetNodes(),
  {
    isLasting: true,
    kept: () =>
      ifRead('cresnet', ({ cresnetDevices }) =>
        cresnetDevices.flatMap(({ controller_id, nodes }) => {
          const controller = describe(controller_id);
          return controller ? { ...controller, nodes } : [];
        }),
      ),
  },
);

type DeviceData = ReturnType<typeof inject<'deviceService'>>['data'];

function ifRead<Answer>(kind: NodeKind, read: (data: DeviceData) => Answer): Answer | undefined {
  const { data } = inject('deviceService');
  return data.nodesNews[kind] === 'NOT_READ' ? undefined : read(data);
}

/** One that was deleted has no nodes any more either. */
function describe(id: number) {
  const device = inject('deviceService').getDevice(id);
  return (
    device && {
      id,
      name: device.enriched_name,
      link: deviceLink(device),
      isOffline: isOffline(device),
    }
  );
}

const isOffline = ({ isOnline }: { isOnline?: boolean | null | undefined }) => isOnline === false;

/** What is shown could not be read again. */
export const useNodesOutdated = (kind: NodeKind): boolean =>
  useLive(() => inject('deviceService').data.nodesNews[kind] === 'OUTDATED');

/** Whether nodes are shown as they were, since nobody can tell how they are: so it is behind a dead controller. */
export function useNodesPast(kind: NodeKind, controllerId?: number): boolean {
  const areUnheard = useLive(() => {
    const controllers = inject('deviceService').data[`${kind}Controller`] ?? [];
    return controllers
      .filter(({ id }) => controllerId === undefined || id === controllerId)
      .every(isOffline);
  });
  const isOutdated = useNodesOutdated(kind);
  return useIsStateUnknown() || isOutdated || areUnheard;
}
