type BlockingTexts = typeof blockingTexts;
declare module '@/platform/texts' {
  interface Texts extends BlockingTexts {}
}

export const blockingTexts = {
  'DEVICE.DETAILS.SCHEDULE.TITLE': 'Blocking schedule',
  'DEVICE.DETAILS.SCHEDULE.EMPTY': 'This device is never blocked',
};
