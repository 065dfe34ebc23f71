import { type ReactNode, useState } from 'react';
import { useDeviceEditing } from '@/domain/devices/openSite/useDeviceEditing';
import { Button } from '@/kit/Button';
import { CardHeading } from '@/kit/cards/TitledCard';
import { rootScope } from '@/platform/rootScope';
import { useDevice, useDeviceHost } from '../detail/DeviceHost';
import { askAndRemoveLink, isToBeReplaced } from './freePort';
import { translate } from './interfaces.texts';
import { PluggedDevice } from './PluggedDevice';
import { PortCandidates } from './PortCandidates';
import { PortDeviceList } from './PortDeviceList';
import type { ShownPort } from './readPorts';

declare module '@/platform/rootScope' {
  interface RootEvents {
    /** Somebody looks for another device in place of this one; the name ends in the number of the port. */
    [name: `reachedDeviceRemovedEvent${string}`]: [{ id: number }];
  }
}

interface DevicesAtPortProps {
  port: ShownPort;
  /** Something else is plugged in now. */
  onChanged: () => void;
  /** What matters more than the devices behind the one that is plugged in. */
  children: ReactNode;
}

/** What is plugged into a port and what lies behind it; where that isn't known, people can say it. */
export function DevicesAtPort({ port, onChanged, children }: DevicesAtPortProps) {
  const { deviceId: hostId } = useDeviceHost();
  const { plugged, others, outletId, number } = port;
  const siteId = useDevice(({ agent_id }) => agent_id);
  const [isReplacing, setReplacing] = useState(false);
  // A refresh would bring back what somebody is replacing.
  useDeviceEditing(isReplacing);
  const place =
    siteId === undefined || outletId === undefined
      ? undefined
      : { siteId, hostId, outletId, number };

  async function free(device: NonNullable<typeof plugged>) {
    if (!place) return;
    // What the network tells is only doubted: nothing changes before another device is chosen.
    if (!device.isDrawn) {
      const isSure = await isToBeReplaced(number, device);
      if (isSure) rootScope.$broadcast(`reachedDeviceRemovedEvent${number}`, { id: device.id });
      setReplacing(isSure);
    } else if (await askAndRemoveLink(place, device)) onChanged();
  }

  const isKnown = plugged && !isReplacing;
  return (
    <>
      {isKnown ? (
        <PluggedDevice device={plugged}>
          {place && (
            <Button height="small" onClick={() => void free(plugged)}>
              {translate(
                plugged.isDrawn ? 'DEVICE.INTERFACES.REMOVE_LINK' : 'DEVICE.INTERFACES.REPLACE',
              )}
            </Button>
          )}
        </PluggedDevice>
      ) : place ? (
        <PortCandidates
          place={place}
          devices={plugged ? [...others, plugged] : others}
          onLinked={onChanged}
        />
      ) : (
        others.length > 0 && (
          <section>
            <CardHeading
              Heading="h3"
              title={translate('DEVICE.INTERFACES.SEEN', { count: others.length })}
            />
            <PortDeviceList devices={others} />
          </section>
        )
      )}
      {children}
      {isKnown && others.length > 0 && (
        <section>
          <CardHeading
            Heading="h3"
            title={translate('DEVICE.INTERFACES.BEHIND')}
            count={others.length}
          />
          <PortDeviceList devices={others} />
        </section>
      )}
    </>
  );
}
