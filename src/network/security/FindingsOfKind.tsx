/*
 * Shows the findings of one kind for a site, in a list of open ones and, if there are some, a list
 * of safe ones. Findings, scans and the state of the request come from one hook, and the rows get
 * the time zone from here. Until the findings are known, a loading box stands in their place, or
 * an error with a way to ask again.
 */
import { ErrorPlaceholder } from '@/components/ErrorPlaceholder';
import { Card } from '@/kit/Card';
import { CardHeading } from '@/kit/cards/TitledCard';
import { LoadingBox } from '@/kit/LoadingBox';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import { FindingRow } from './FindingRow';
import { securityKinds } from './findingKinds';
import type { Finding, FindingKind } from './findings';
import { PortScanSwitch, UpnpScanSwitch } from './ScanSwitches';
import { scanText } from './scanText';
import { translate } from './security.texts';
import { useFindings } from './useFindings';
import './FindingsOfKind.css';

/**
 * Kinds that are missing here have no switch in their heading.
 */
const switches: Partial<Record<FindingKind, () => React.ReactNode>> = {
  open_ports: PortScanSwitch,
  upnp: UpnpScanSwitch,
};

/**
 * React needs a key even for a finding without an id, so type, key and device stand in: port 23
 * without a device gives "TCP_OPEN_PORT 23 undefined". Two such findings that agree in all three
 * would share a key.
 */
const keyOf = ({ id, type, key, device_id }: Finding) => id ?? `${type} ${key} ${device_id}`;

/** What is still to look at comes before what somebody has marked as safe. */
export function FindingsOfKind({ siteId, kind }: { siteId: number; kind: FindingKind }) {
  const { findings, scans, isKnown, isOffered, reply } = useFindings(siteId);
  const timezone = useLive(() => inject('agentService').getCurrentAgent()?.timezone);
  const { open, safe } = findings[kind];
  // The capital letter matters: JSX then renders the value as a component, which gives the switch
  // hooks of its own. A site that is not offered scans gets no switch, yet findings it still has
  // are listed below.
  const Switch = isOffered ? switches[kind] : undefined;
  const label = securityKinds.find((one) => one.kind === kind)?.label;
  return (
    <section className="tvx-findings">
      <CardHeading
        title={label && translate(label)}
        hint={
          isOffered
            ? kind === 'open_ports' && reply.answer && scanText(scans, timezone)
            : translate('SECURITY.NOT_OFFERED')
        }
        actions={Switch && <Switch />}
      />
      {isKnown ? (
        <Card flexDirection="column" className="tvx-findings__card">
          <h3>
            {translate('SECURITY.TO_LOOK_AT')} <span>{open.length}</span>
          </h3>
          {open.length > 0 ? (
            <ul>
              {open.map((finding) => (
                <FindingRow key={keyOf(finding)} finding={finding} timezone={timezone} />
              ))}
            </ul>
          ) : (
            <p>{translate(isOffered ? 'SECURITY.NOTHING' : 'SECURITY.NOT_SCANNED')}</p>
          )}
          {safe.length > 0 && (
            <>
              <h3>
                {translate('SECURITY.MARKED_SAFE')} <span>{safe.length}</span>
              </h3>
              <ul>
                {safe.map((finding) => (
                  <FindingRow key={keyOf(finding)} finding={finding} timezone={timezone} />
                ))}
              </ul>
            </>
          )}
        </Card>
      ) : (
        <LoadingBox loading={!reply.hasFailed}>
          <ErrorPlaceholder show={reply.hasFailed} onTryAgainClickCallback={reply.askAgain} />
        </LoadingBox>
      )}
    </section>
  );
}
