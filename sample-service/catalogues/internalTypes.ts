/**
 * Describes the kinds of device the service knows and what it can do with each. `type` turns a
 * list of capability names into an object of flags, and the table files the result under the
 * number that devices carry. A capability that is not listed is missing from the object rather
 * than false, so the PoE switch has reboot and update_firmware and no other key.
 */
interface InternalType {
  name: string;
  capabilities: {
    reboot?: true;
    cycle?: true;
    update_firmware?: true;
    wifi_power_management?: true;
  };
}

/**
 * The names are checked against the keys of `capabilities`, so a new capability has to be added to
 * the interface first. With no names given, the object is empty but still there.
 */
const type = (
  name: string,
  ...capabilities: (keyof InternalType['capabilities'])[]
): InternalType => ({
  name,
  capabilities: Object.fromEntries(capabilities.map((capability) => [capability, true])),
});

/** What a device is to the service, by the `internal_type` of devices. 0 is nothing in particular. */
export const INTERNAL_TYPES: Record<number, InternalType> = {
  0: type('Unknown'),
  10: type('Smart plug', 'cycle'),
  11: type('Network switch', 'reboot'),
  12: type('PoE switch', 'reboot', 'update_firmware'),
  13: type('Wi-Fi access point', 'reboot', 'update_firmware'),
  14: type('Wi-Fi controller', 'reboot'),
  20: type('Cloud controller'),
  21: type('Cisco Meraki security appliance', 'reboot'),
  30: type('ZigBee controller', 'reboot'),
  31: type('Cresnet controller', 'reboot'),
  40: type('SmartThings hub'),
  41: type('Ring device'),
  42: type('Honeywell device'),
  50: type('ONVIF camera', 'reboot'),
  60: type('Denon receiver'),
  61: type('Onkyo receiver', 'reboot', 'update_firmware'),
  62: type('Sony receiver', 'reboot', 'update_firmware'),
  63: type('Sony TV', 'reboot'),
  64: type('Sony soundbar'),
  65: type('Sonos player', 'reboot', 'wifi_power_management'),
  70: type('Liberty AV controller', 'reboot'),
  71: type('Liberty AV transmitter'),
  72: type('Liberty AV receiver'),
  73: type('WyreStorm controller', 'reboot'),
  74: type('WyreStorm transmitter'),
  75: type('WyreStorm receiver'),
  80: type('Ruckus access point'),
  81: type('Ruckus admin access point'),
  82: type('Ruckus Unleashed', 'reboot'),
  83: type('Ruckus ZoneDirector', 'reboot'),
  84: type('Ruckus ZoneDirector access point'),
};
