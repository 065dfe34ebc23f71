/**
 * Card and scroll action share this id: device 3 gives tvx-connect-3.
 */
export const connectCardId = (deviceId: number): string => `tvx-connect-${deviceId}`;
