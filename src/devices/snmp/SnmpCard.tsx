/*
 * Shows a device's SNMP version and, for version 3, its user and protocols, with a button that
 * opens the editor. What is shown comes from the device of the surrounding host; the button looks
 * the device up again by its id.
 */
import { Button } from '@/kit/Button';
import { TitledCard } from '@/kit/cards/TitledCard';
import { inject } from '@/platform/injector';
import { useDevice, useDeviceHost } from '../detail/DeviceHost';
import { Facts } from '../detail/Facts';
import { translate } from './snmp.texts';

/** How the agent reads the device over SNMP, without the secrets. */
export function SnmpCard() {
  const { deviceId } = useDeviceHost();
  const stored = useDevice(({ snmp_authentication }) => {
    // Picks just four fields, so that communities and keys never reach the card. Without stored
    // credentials all four are undefined and the hint names the site default.
    const { version, username, authentication_protocol, encryption_protocol } =
      snmp_authentication ?? {};
    return { version, username, authentication_protocol, encryption_protocol };
  });
  if (!stored) return null;
  const none = translate('SNMP_CREDENTIAL_MANAGER.NONE');
  // Versions 1 and 2 have no user or protocols, so the list stays empty and isn't drawn.
  const facts = stored.version?.startsWith('V3')
    ? ([
        [translate('SNMP_CREDENTIAL_MANAGER.USER'), stored.username],
        [
          translate('SNMP_CREDENTIAL_MANAGER.AUTHENTICATION'),
          stored.authentication_protocol ?? none,
        ],
        [translate('SNMP_CREDENTIAL_MANAGER.ENCRYPTION'), stored.encryption_protocol ?? none],
      ] as const)
    : [];

  function edit() {
    // Looked up at the click; a device that the open site doesn't have opens nothing.
    const device = inject('deviceService').getDevice(deviceId);
    if (device) void inject('SNMPCredentialService').editSnmpCommunity(device);
  }

  return (
    <TitledCard
      title={translate('SNMP_CREDENTIAL_MANAGER.TITLE')}
      hint={describe(stored.version)}
      actions={
        <Button aria-label={translate('SNMP_CREDENTIAL_MANAGER.EDIT_LABEL')} onClick={edit}>
          {translate('SNMP_CREDENTIAL_MANAGER.EDIT')}
        </Button>
      }
    >
      {facts.length > 0 && <Facts facts={facts} />}
    </TitledCard>
  );
}

/**
 * Two characters decide, so "V2C" is read as "V2". A missing or unknown version falls to the site
 * default.
 */
function describe(version: string | null | undefined): string {
  switch (version?.slice(0, 2)) {
    case 'V1':
      return translate('SNMP_CREDENTIAL_MANAGER.COMMUNITIES', { version: '1' });
    case 'V2':
      return translate('SNMP_CREDENTIAL_MANAGER.COMMUNITIES', { version: '2c' });
    case 'V3':
      return translate('SNMP_CREDENTIAL_MANAGER.VERSION_3');
    default:
      return translate('SNMP_CREDENTIAL_MANAGER.SITE_DEFAULT');
  }
}
