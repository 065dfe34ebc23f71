/*
 * Lays out what is known of a site's network as two cards, one for the Internet access and one for
 * the local network. NetworkFacts turns the nested info into pairs of name and value, and Facts
 * draws such pairs as a list. Gaps in the info pass through as undefined or empty text until Facts
 * puts a dash in their place, so the fixed rows stay even when nothing was found.
 */
import type { ReactNode } from 'react';
import { TitledCard } from '@/kit/cards/TitledCard';
import { AgentNetmaskWarningBox } from '@/sites/site/networkRange/AgentNetmaskWarningBox';
import type { NetworkInfo } from '../../diagnostics/diagnosticsHandler';
import { translate } from './info.texts';
import './NetworkFacts.css';

/**
 * The name is also the React key of its row, so it must be unique within a card.
 */
type Fact = [name: string, value: string | null | undefined];

interface NetworkFactsProps {
  siteId: number;
  info: NetworkInfo;
  /**
   * Decides on both the interface rows and the netmask warning above the list.
   */
  withInterfaces: boolean;
}

export function NetworkFacts({ siteId, info, withInterfaces }: NetworkFactsProps) {
  const { ip, provider } = info.internet_access ?? {};
  const { interfaces, servers } = info.local_network ?? {};
  return (
    <div className="tvx-network-facts">
      <Facts
        title={translate('NETWORK_INFO.INTERNET')}
        facts={[
          [translate('NETWORK_INFO.PUBLIC_IP'), ip?.address],
          [translate('NETWORK_INFO.HOST'), ip?.name],
          [translate('NETWORK_INFO.PROVIDER'), provider?.descr],
          [translate('NETWORK_INFO.NETWORK'), provider?.netname],
          [translate('NETWORK_INFO.RANGE'), provider?.inetum],
          [translate('NETWORK_INFO.COUNTRY'), provider?.country],
        ]}
      />
      <Facts
        title={translate('NETWORK_INFO.LOCAL')}
        facts={[
          [translate('NETWORK_INFO.GATEWAY'), listed(servers?.gateway)],
          [translate('NETWORK_INFO.DHCP'), listed(servers?.dhcp)],
          [translate('NETWORK_INFO.DNS'), listed(servers?.dns)],
          ...(withInterfaces ? (interfaces ?? []) : []).map(
            ({ name, address }): Fact => [translate('NETWORK_INFO.INTERFACE', { name }), address],
          ),
        ]}
      >
        {withInterfaces && <AgentNetmaskWarningBox siteId={siteId} />}
      </Facts>
    </div>
  );
}

/** Some collectors tell a single one as it is. */
const listed = (servers: string | string[] | null | undefined) => [servers ?? []].flat().join(', ');

interface FactsProps {
  title: string;
  facts: Fact[];
  /** What people must know before they read them. */
  children?: ReactNode;
}

/**
 * A missing server arrives here as '', because listed joins an empty array, so the dash has to
 * replace empty text as well as null.
 */
function Facts({ title, facts, children }: FactsProps) {
  return (
    <TitledCard title={title}>
      {children}
      <dl>
        {facts.map(([name, value]) => (
          <div key={name}>
            <dt>{name}</dt>
            <dd>{value || '–'}</dd>
          </div>
        ))}
      </dl>
    </TitledCard>
  );
}
