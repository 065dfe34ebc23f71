/*
 * Leads from the click on the button to a saved VPN profile. askForTunnel turns away the demo,
 * sites that can't do it or are offline, and old phones, then has the user confirm and passes the
 * routing policy to openTunnel. That finds the public address, has the tunnel created for it and
 * saves the profile from the answer. A last popup explains the file and, outside the native app,
 * offers to save it again.
 */
import { useState } from 'react';
import type { FileAnswer } from '@/api/fileAnswer';
import { tellDemo } from '@/components/tellDemo';
import { sendWithLoader } from '@/devices/actions/sendWithLoader';
import type { Agent } from '@/domain/sites/Agent';
import { Field } from '@/kit/form/Field';
import { RadioGroup } from '@/kit/form/RadioGroup';
import { Label } from '@/kit/Label';
import { isDemo } from '@/platform/demo';
import { inject } from '@/platform/injector';
import { isIOS, isNativeApp } from '@/platform/platformDetector';
import { track } from '@/platform/track';
import { type RoutingPolicy, vpnHandler } from '@/requests/sites/siteConnectionHandlers';
import { siteActivity } from '../activity/activityRequests';
import { siteTunnels } from './siteTunnels';
import { saveProfile } from './tunnelProfile';
import { translate } from './vpn.texts';

/** Asks how, opens a way into the network of the site and saves the profile for the VPN client. */
export function askForTunnel(site: Agent): void {
  const popup = inject('tvxPopup');
  if (isDemo()) return void tellDemo(translate('DEMO_MODE.DESCRIPTION_VPN_FEATURE'));
  // Ends without a message, which TunnelCard avoids by offering the button only for sites with
  // this capability.
  if (!site.hasVPNCapability()) return;
  if (!site.isOnline()) {
    void popup.alert({ title: translate('VPN.TITLE'), subTitle: translate('VPN.OFFLINE_AGENT') });
    return;
  }
  if (isOldPhone()) {
    void popup.alert({
      type: 'positive',
      cssClass: 'tvx-mobile-not-supported',
      iconClass: 'notice2',
      title: translate('VPN.POPUP.VPN_ON_DEMAND_NOT_SUPPORTED.TITLE'),
      subTitle: translate('VPN.POPUP.VPN_ON_DEMAND_NOT_SUPPORTED.DESCRIPTION'),
      okText: translate('VPN.POPUP.VPN_ON_DEMAND_NOT_SUPPORTED.BUTTON'),
    });
    return;
  }

  // Shared by two callbacks: RoutingChoice writes it, and the OK button reads it at the tap, so
  // the last choice counts. It stays global if the user changes nothing or the site offers no
  // choice.
  let policy: RoutingPolicy = 'global';
  const hasChoice = site.hasRoutingPolicyCapability();
  void popup.confirm({
    type: 'positive',
    cssClass: 'tvx-confirm-open-vpn',
    iconClass: 'notice2',
    title: translate('VPN.POPUP.CONFIRM_OPEN_VPN.TITLE'),
    subTitle: !hasChoice && translate('VPN.POPUP.CONFIRM_OPEN_VPN.DESCRIPTION_NO_ROUTING_CHOICE'),
    contentTemplate: hasChoice && (
      <RoutingChoice
        onChoose={(chosen) => {
          policy = chosen;
        }}
      />
    ),
    okText: translate('VPN.POPUP.CONFIRM_OPEN_VPN.OK_BUTTON'),
    onOkButtonTap: () => void openTunnel(site, policy),
  });
}

function RoutingChoice({ onChoose }: { onChoose: (policy: RoutingPolicy) => void }) {
  // Must start with the same value as the policy in askForTunnel, because onChoose is called only
  // on a change. With different defaults the popup would show one policy and open the tunnel with
  // the other.
  const [policy, setPolicy] = useState<RoutingPolicy>('global');
  return (
    <Field
      label={translate('VPN.ROUTING.TITLE')}
      value={policy}
      onChange={(chosen) => {
        setPolicy(chosen);
        onChoose(chosen);
      }}
    >
      {(control) => (
        <RadioGroup
          {...control}
          options={[
            { value: 'global', title: translate('VPN.ROUTING.GLOBAL') },
            { value: 'local', title: translate('VPN.ROUTING.LOCAL') },
          ]}
        />
      )}
    </Field>
  );
}

const FIRST_IOS = 13;

/**
 * A user agent with " OS 12_5" gives 12, which is below 13 and counts as old. If no version is
 * found, Number(undefined) is NaN, the comparison is false and the user may go on.
 */
const isOldPhone = (): boolean =>
  isNativeApp() && isIOS() && Number(/ OS (\d+)_/.exec(navigator.userAgent)?.[1]) < FIRST_IOS;

async function openTunnel({ id, display_name: name }: Agent, routing_policy: RoutingPolicy) {
  // Both are filled inside the callback, so that the code after the loader can tell how far it
  // got.
  let address: string | undefined;
  let profile: FileAnswer | undefined;
  await sendWithLoader(
    async () => {
      // The address comes first, as the tunnel is created for it. If this fails, no request for a
      // tunnel is sent.
      address = await inject('utilsService').getPublicIpAddress();
      profile = await vpnHandler.createVpnTunnel(id, address, routing_policy);
    },
    {
      loading: 'VPN.OPENING_TUNNEL',
      done: 'VPN.TUNNEL_CREATED',
      failed: 'VPN.NOT_OPENED',
      renews: [siteTunnels, siteActivity],
    },
  );
  // Without an address no tunnel was asked for.
  if (!address) return;
  // An address without a profile means that the tunnel was asked for but no file came, and this is
  // tracked as an error before the function ends.
  const status = profile ? 'success' : 'error';
  track('VPN_ON_DEMAND_OPEN_TUNNEL', { routing_policy, status });
  if (!profile) return;
  // A constant, because TypeScript doesn't keep the check of a reassigned variable inside the
  // closure below.
  const file = profile;
  // Saving again uses the same answer and opens no second tunnel, but the name of the file gets
  // the time of the new save.
  const save = () => saveProfile(name, file);
  // Awaited, so that the popup comes up after the first attempt to save.
  await save();
  void inject('tvxPopup').alert({
    iconClass: 'tick-stroke',
    cssClass: 'tvx-actions-modal tvx-download-file',
    title: translate('VPN.VPN_OPEN_DOWNLOAD_POPUP.TITLE'),
    contentTemplate: <AboutProfile onSave={() => void save()} />,
    okText: translate('OK_GOT_IT'),
    okType: 'tvx-positive',
  });
}

/**
 * The native app gets only the warning about the file, without the link.
 */
function AboutProfile({ onSave }: { onSave: () => void }) {
  return (
    <>
      {!isNativeApp() && (
        <p>
          {translate('VPN.VPN_OPEN_DOWNLOAD_POPUP.DESCRIPTION')}{' '}
          <Label isLink onClick={onSave}>
            {translate('VPN.VPN_OPEN_DOWNLOAD_POPUP.DOWNLOAD_LINK')}
          </Label>
        </p>
      )}
      <p>{translate('VPN.VPN_OPEN_DOWNLOAD_POPUP.IMPORTANT_FILE')}</p>
    </>
  );
}
