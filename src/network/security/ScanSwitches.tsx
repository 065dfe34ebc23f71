/*
 * Offers the switches that turn the automatic port scan and the automatic gateway scan of the open
 * site on and off. Each reads its position live from the site and passes its own texts and its own
 * way of saving to a shared switch. That one asks for confirmation, then covers the screen with a
 * loader while the change is saved.
 */
import { logFailure } from '@/api/failure';
import { compareVersions } from '@/domain/sites/compareVersions';
import { SwitchField } from '@/kit/form/SwitchField';
import { inject } from '@/platform/injector';
import { useLive } from '@/platform/live';
import type { TextKey } from '@/platform/texts';
import { translate } from './security.texts';
import { isRunning } from './securityService';

/** The first collectors that can be told whether to ask their gateway. */
const UPNP_SINCE = '1.8.4';

/** Where the texts of the two scans stand. */
const PORTS = 'SECURITY.OPEN_PORT_SCANNER.AUTOMATIC_PORT_SCANNER';
/**
 * Both prefixes keep their literal types, so the keys built from them below are checked against
 * the known texts.
 */
const UPNP = 'SECURITY.UPNP_FORWARDS.AUTOMATIC_UPNP_SCANNER';

/** Whether the site is scanned for open ports by itself. The first scan starts with the switch. */
export function PortScanSwitch() {
  // The comparison with true turns a missing site or missing settings into off.
  const isOn = useLive(
    () =>
      inject('agentService').getCurrentAgent()?.settings?.periodical_tasks?.tcp_ports_scan
        ?.enabled === true,
  );

  async function change(next: boolean) {
    const site = inject('agentService').getCurrentAgent();
    if (!site) return;
    // The two functions are taken off the service and called without it, so neither may rely on
    // "this".
    const { setAutomaticTCPPortsScanSetting, startTCPPortScan } = inject('securityService');
    // The setting is saved first. If that fails, the error leaves through here and no scan is
    // started.
    await setAutomaticTCPPortsScanSetting(site.id, next);
    // Switching off starts nothing, and neither does switching on while one of the site's scans is
    // still running.
    if (!next || site.last_tcp_scans?.some(isRunning)) return;
    // Not awaited on purpose of the result: the setting is saved by now, so a scan that fails to
    // start is logged and does not make the switch fail.
    startTCPPortScan().catch((error) => logFailure('The first port scan did not start', error));
  }
  return (
    <ScanSwitch
      isOn={isOn}
      group={PORTS}
      title="SECURITY.TCP_OPEN_PORT_SCANNER"
      description={[`${PORTS}.ENABLE.DESCRIPTION_1`, `${PORTS}.ENABLE.DESCRIPTION_2`]}
      onChange={change}
    />
  );
}

/** Whether the gateway is asked by itself what it has opened for devices. */
export function UpnpScanSwitch() {
  const { isOn, isOffered } = useLive(() => {
    const site = inject('agentService').getCurrentAgent();
    return {
      isOn: Boolean(site?.hasSecurityCapability() && site.settings?.upnp_igd_scanner),
      isOffered: compareVersions(site?.version?.agent, UPNP_SINCE) !== 1,
    };
  });
  // Exactly 1 from the comparison hides the switch; every other result shows it.
  if (!isOffered) return null;
  return (
    <ScanSwitch
      isOn={isOn}
      group={UPNP}
      title={`${UPNP}.ENABLE.TITLE`}
      description={[`${UPNP}.ENABLE.DESCRIPTION`]}
      onChange={(next) => inject('agentService').setUpnpIGDScanner(next)}
    />
  );
}

interface ScanSwitchProps {
  isOn: boolean;
  group: typeof PORTS | typeof UPNP;
  /** What is asked before it is switched on. */
  title: TextKey;
  description: TextKey[];
  onChange: (next: boolean) => Promise<void>;
}

function ScanSwitch({ isOn, group, title, description, onChange }: ScanSwitchProps) {
  // The texts depend on the direction: several description lines are joined by line breaks when
  // switching on, a single one is used when switching off.
  async function isSure(next: boolean): Promise<boolean> {
    const answer = await inject('tvxPopup').confirm({
      type: next ? 'positive' : 'negative',
      ...(!next && { iconClass: 'alert' }),
      title: translate(next ? title : `${group}.DISABLE.TITLE`),
      subTitle: (next ? description : [`${group}.DISABLE.DESCRIPTION` as const])
        .map((key) => translate(key))
        .join('\n'),
      okText: translate(next ? `${group}.ENABLE.YES_START` : `${group}.DISABLE.OK_STOP`),
      okType: next ? 'tvx-positive' : 'tvx-destructive',
    });
    // Anything but a literal true, such as a closed popup without an answer, counts as no.
    return answer === true;
  }
  async function change(next: boolean) {
    const { showLoader, hideLoader } = inject('globalLoaderService');
    showLoader(translate(next ? `${group}.ENABLING` : `${group}.DISABLING`), false);
    // The loader goes away on success and on failure alike, and a failure still reaches the field,
    // which holds the text for it.
    await onChange(next).finally(hideLoader);
  }
  return (
    <SwitchField
      label={translate('SECURITY.SCAN_AUTOMATICALLY')}
      value={isOn}
      asks={isSure}
      onChange={change}
      failed="SECURITY.NOT_SWITCHED"
    />
  );
}
