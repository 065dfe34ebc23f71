/*
 * Lists the devices of the open site that have recent connections, with a row for each way to
 * reach them, and opens a dialog for a new connection. The question to the service only tells
 * whether the connections could be read; the rows themselves come live from the current agent and
 * the devices. The two are therefore judged separately when drawing.
 */
import { useAnswer } from '@/api/useAnswer';
import { deviceLink } from '@/components/deviceLink';
import { StateLink } from '@/components/StateLink';
import { ConnectionRow } from '@/devices/connect/ConnectionRow';
import { siteConnections } from '@/devices/connect/connectionsQuestion';
import { Button } from '@/kit/Button';
import { TitledCard } from '@/kit/cards/TitledCard';
import { LoadingBox } from '@/kit/LoadingBox';
import { tvxModal } from '@/kit/layers/tvxModal';
import { SvgIcon } from '@/kit/SvgIcon';
import { StatusBanner } from '@/kit/status/StatusBanner';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { translate as translateAny } from '@/platform/texts';
import { FindDevice } from './FindDevice';
import { latestRows } from './latestRows';
import { useOpenSite } from './useOpenSite';
import { translate } from './vpn.texts';
import './LatestConnections.css';

/** Which devices of the site were reached from outside, to get there again. */
export function LatestConnections() {
  const { siteId, isOnline } = useOpenSite();
  // Three cases matter below: undefined shows the loading box, false shows the banner with its
  // button to ask again, and anything else allows the text that there are no connections.
  const { answer: isTold, isLoading, askAgain } = useAnswer(siteConnections(siteId));
  // Without a current agent, or before its connections are there, an empty list goes into
  // latestRows.
  const rows = useLive(() => {
    const connections = inject('agentService').getCurrentAgent()?.latestConnections ?? [];
    return latestRows(connections, inject('deviceService').getDevice);
  });
  // Rows that are already known stay in view under the banner, as only the empty text depends on
  // the answer. A device is marked offline by its first way alone, and only while the site itself
  // is online; otherwise the mark would repeat the hint on every device.
  return (
    <TitledCard
      title={translate('VPN.LATEST')}
      hint={!isOnline && translate('VPN.ONCE_BACK')}
      actions={
        <Button
          type="option"
          disabled={!isOnline}
          leftIcon={<SvgIcon iconName="plus" size={2} />}
          onClick={addConnection}
        >
          {translate('VPN.NEW_CONNECTION')}
        </Button>
      }
    >
      {isTold === false && (
        <StatusBanner variant="notice" firstRow={translate('VPN.NOT_TOLD')}>
          <Button type="navigation" height="small" loading={isLoading} onClick={askAgain}>
            {translate('TRY_AGAIN')}
          </Button>
        </StatusBanner>
      )}
      {rows.length === 0 && isTold !== false && (
        <LoadingBox loading={isTold === undefined} hideChildrenOnLoading>
          <p>{translate('VPN.NO_CONNECTIONS')}</p>
        </LoadingBox>
      )}
      {rows.map(({ id, name, icon, ways }) => (
        <section key={id} aria-label={name} className="tvx-latest-connections">
          <h3>
            <SvgIcon iconName={icon} size={2} />
            <DeviceName id={id} name={name} />
            {isOnline && ways[0] && ways[0].right !== true && (
              <small>{translateAny('KIT.OFFLINE')}</small>
            )}
          </h3>
          <ul>
            {ways.map((way) => (
              <ConnectionRow key={`${way.service.service} ${way.service.port}`} way={way} />
            ))}
          </ul>
        </section>
      ))}
    </TitledCard>
  );
}

/** Leads to the device, as long as there is one. */
function DeviceName({ id, name }: { id: number; name: string }) {
  // A connection can still be listed when its device is not found; the name then stays plain text.
  const device = inject('deviceService').getDevice(id);
  return device ? <StateLink {...deviceLink(device)}>{name}</StateLink> : name;
}

function addConnection(): void {
  tvxModal.new({
    title: translate('VPN.NEW_CONNECTION'),
    // The dialog closes when the callback is called, not merely because a row was clicked.
    contentTemplate: ({ closeModal }) => <FindDevice onConnectionCreated={closeModal} />,
  });
}
