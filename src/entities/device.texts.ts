export const deviceTexts = {
  'ITGLUE.CONFIGURATION_DELETED': 'The configuration was deleted',
  UNABLE_TO_RETRIEVE_DATA: 'Unable to retrieve data',
};

type DeviceTexts = typeof deviceTexts;

declare module '@/platform/texts' {
  interface Texts extends DeviceTexts {}
}
