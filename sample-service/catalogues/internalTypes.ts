interface InternalType {
  name: string;
  /** What devices of this type are, and what they can do for others. */
  traits: string[];
  capabilities: {
    reboot?: true;
    cycle?: true;
    update_firmware?: true;
    wifi_power_management?: true;
  };
}

const type = (
  name: string,
  traits: string[],
  ...capabilities: (keyof InternalType['capabilities'])[]
): InternalType => ({
  name,
  traits,
  capabilities: Object.fromEntries(capabilities.map((capability) => [capability, true])),
});

/** What a device is to the service, by the `internal_type` of devices. 0 is nothing in particular. */
export const INTERNAL_TYPES: Record<number, InternalType> = {
  0: type('Unknown', []),
  10: type('Smart plug', ['SMART_PLUG'], 'cycle'),
  11: type('Network switch', ['NETWORK_SWITCH'], 'reboot'),
  12: type('PoE switch', ['NETWORK_SWITCH', 'POE_SWITCH'], 'reboot', 'update_firmware'),
  13: type('Wi-Fi access point', ['WIFI_ACCESS_POINT'], 'reboot', 'update_firmware'),
  14: type('Wi-Fi controller', ['WIFI_ACCESS_POINT', 'WIFI_CONTROLLER'], 'reboot'),
  20: type('Cloud controller', ['CLOUD_CONTROLLER']),
  21: type('Cisco Meraki security appliance', ['MERAKI_SECURITY', 'NETWORK_MAPPING'], 'reboot'),
  30: type('ZigBee controller', ['ZIGBEE_CONTROLLER'], 'reboot'),
  31: type('Cresnet controller', ['CRESNET'], 'reboot'),
  40: type('SmartThings hub', ['SMARTTHINGS']),
  41: type('Ring device', ['RING']),
  42: type('Honeywell device', ['HONEYWELL']),
  50: type('ONVIF camera', ['ONVIF_CAMERA'], 'reboot'),
  60: type('Denon receiver', ['DENON']),
  61: type('Onkyo receiver', ['ONKYO']),
  62: type('Sony receiver', ['SONY_AVR'], 'update_firmware'),
  63: type('Sony TV', ['SONY_ANDROID'], 'reboot'),
  64: type('Sony soundbar', ['SONY_SOUNDBAR'], 'update_firmware'),
  65: type('Sonos player', ['SONOS'], 'reboot', 'wifi_power_management'),
  70: type('Liberty AV controller', ['LIBERTY_AV_CONTROLLER'], 'reboot'),
  71: type('Liberty AV transmitter', ['LIBERTY_AV_TRANSMITTER']),
  72: type('Liberty AV receiver', ['LIBERTY_AV_RECEIVER']),
  73: type('WyreStorm controller', ['WYRESTORM_CONTROLLER'], 'reboot'),
  74: type('WyreStorm transmitter', ['WYRESTORM_TRANSMITTER']),
  75: type('WyreStorm receiver', ['WYRESTORM_RECEIVER']),
  80: type('Ruckus access point', ['WIFI_ACCESS_POINT', 'RUCKUS_CONTROLLED_ACCESS_POINT']),
  81: type('Ruckus admin access point', ['WIFI_ACCESS_POINT', 'RUCKUS_ADMIN_ACCESS_POINT']),
  82: type('Ruckus Unleashed', ['WIFI_ACCESS_POINT', 'RUCKUS_UNLEASHED'], 'reboot'),
  83: type('Ruckus ZoneDirector', ['WIFI_CONTROLLER', 'RUCKUS_ZONE_DIRECTOR'], 'reboot'),
  84: type('Ruckus ZoneDirector access point', ['WIFI_ACCESS_POINT', 'RUCKUS_ZONE_DIRECTOR']),
};
