import { useCurrentStateAndParams } from '@uirouter/react';
import { useEffect, useEffectEvent, useState } from 'react';
import { useAnswer } from '@/api/useAnswer';
import { Loaded } from '@/components/Loaded';
import { useMediaQuery } from '@/components/useMediaQuery';
import { Placeholder } from '@/kit/Placeholder';
import { rootScope } from '@/platform/rootScope';
import { useDevice, useDeviceHost } from '../detail/DeviceHost';
import { translate } from './interfaces.texts';
import { PortDetails } from './PortDetails';
import { PortPanel } from './PortPanel';
import { PortTable } from './PortTable';
import { devicePorts, readPorts } from './readPorts';
import './InterfacesTab.css';

declare module '@/platform/rootScope' {
  interface RootEvents {
    /** Something has changed what devices tell over SNMP. */
    updateSnmpData: [];
  }
}

/** The ports of a device, as it tells them over SNMP. */
export function InterfacesTab() {
  const { deviceId, isNarrowView } = useDeviceHost();
  // The screen of the device asks again for as long as it is open.
  const reply = useAnswer(devicePorts(deviceId));
  const askAgain = useEffectEvent(reply.askAgain);
  useEffect(() => rootScope.$on('updateSnmpData', () => askAgain()), []);
  const ports = useDevice(readPorts) ?? [];
  const { params } = useCurrentStateAndParams();
  const [pressed, choose] = useState<string | null>();
  const isBeside = useMediaQuery('(min-width: 1200px)') && !isNarrowView;
  // A link may lead to one port of the device that the page is about.
  const linked = ports.find(
    ({ outletId }) => outletId && outletId === params.port && Number(params.device_id) === deviceId,
  );
  const chosen = pressed === undefined ? linked?.id : (pressed ?? undefined);
  const port = ports.find(({ id }) => id === chosen);
  const details = port && <PortDetails key={port.id} port={port} onClose={() => choose(null)} />;
  const choice = {
    ports,
    chosen,
    onChoose: (id: string) => choose(id === chosen ? null : id),
  };
  return (
    <Loaded reply={reply}>
      {() =>
        ports.length === 0 ? (
          <Placeholder iconName="devices" title={translate('DEVICE.INTERFACES.NONE')} />
        ) : (
          <div className="tvx-interfaces">
            <PortPanel {...choice} />
            <div className="tvx-interfaces__list">
              <PortTable {...choice} details={isBeside ? undefined : details} />
              {isBeside && details}
            </div>
          </div>
        )
      }
    </Loaded>
  );
}
