type DevicesTexts = typeof devicesTexts;
declare module '@/platform/texts' {
  interface Texts extends DevicesTexts {}
}

export const devicesTexts = {
  IP_ADDRESS: 'IP address',
  STATUS_COUNT: 'Number of status changes',
  TYPE: 'Type',
  CATEGORY: 'Category',
  AGENT_LABEL: 'Site',
  DEVICES: 'Devices',
  'DEVICE.LIST.NO_GROUP': 'No group',
};
