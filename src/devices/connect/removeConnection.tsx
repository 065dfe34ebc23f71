import { goneAnyway } from '@/api/goneAnyway';
import { write } from '@/api/write';
import { c2eProtocols } from '@/domain/devices/c2eProtocols';
import type { Device } from '@/domain/devices/Device';
import type { C2eService } from '@/domain/devices/remoteConnections';
import { inject } from '@/platform/injector';
import { deviceC2eHandler } from '@/requests/devices/deviceAccessHandlers';
import { siteActivity } from '@/sites/activity/activityRequests';
import { translate } from './connect.texts';
import { deviceConnections, siteConnections } from './connectionsQuestion';
import { tunnelSessions } from './tunnels';

const CUT_OFF = 'DEVICE.DETAILS.CONNECT.TCP_CONNECTION.CLOSE_POPUP.SUBTITLE';

/** Takes a connection that people have added off the device; an open tunnel is closed before. */
export async function removeConnection(device: Device, service: C2eService): Promise<void> {
  // A colleague may have opened the tunnel since it was last looked at.
  const cutOff = service.isSecure ? [] : [translate(CUT_OFF)];
  const isSure = await askAbout(service, {
    subTitle: [translate('CONNECT.REMOVE_ASK'), ...cutOff].join(' '),
    okText: translate('CONNECT.REMOVE_YES'),
  });
  if (!isSure) return;
  if (!service.isSecure && !(await endSessions(device, service))) return;
  await write(() => device.deleteCustomService(service), { failed: 'CONNECT.NOT_REMOVED' });
}

/** The connection stays on the device, to be opened again. */
export async function closeTunnel(device: Device, service: C2eService): Promise<void> {
  const isSure = await askAbout(service, {
    subTitle: translate(CUT_OFF),
    okText: translate('DEVICE.DETAILS.CONNECT.TCP_CONNECTION.CLOSE_POPUP.OK_BTN'),
  });
  if (isSure) await endSessions(device, service);
}

async function askAbout(
  { service, port }: C2eService,
  words: { subTitle: string; okText: string },
): Promise<boolean> {
  const protocol = c2eProtocols[service];
  const answer = await inject('tvxPopup').confirm({
    type: 'negative',
    iconClass: protocol?.icon ?? 'web',
    title: (
      <>
        {protocol?.label} {service !== 'tcp' && protocol?.name}{' '}
        <span className="tvx-connect__via">{translate('CONNECT.VIA_PORT')}</span> {port}
      </>
    ),
    okType: 'tvx-destructive',
    ...words,
  });
  return answer === true;
}

/** Also those that colleagues have opened meanwhile: without the connection nobody would find them. */
async function endSessions(device: Device, { port, id: known }: C2eService): Promise<boolean> {
  const { showLoader, hideLoader } = inject('globalLoaderService');
  showLoader(translate('DEVICE.DETAILS.CONNECT.REMOVING_CONNECTION'), false);
  const { agent_id, id } = device;
  const shown = device.findConnection('tcp', port);
  const isClosed = await write(
    async () => {
      const sessions = new Set(await tunnelSessions(device, port));
      if (known && shown?.isActive) sessions.add(known);
      const { deleteC2eConnection } = deviceC2eHandler;
      await Promise.all(
        [...sessions].map((session) => goneAnyway(deleteC2eConnection(agent_id, id, session))),
      );
    },
    { failed: 'CONNECT.NOT_CLOSED', renews: [deviceConnections, siteConnections, siteActivity] },
  );
  if (isClosed && shown) shown.isActive = false;
  hideLoader();
  return isClosed;
}
