/** A phone that is told of alerts by itself, through the push service of its maker. */
export interface Phone {
  user_id: number;
  channel_uid: string;
  type: 'APNS' | 'GCM';
  application: string;
}

declare module '../core/records' {
  interface Records {
    phones: Phone[];
  }
}

export const records = { phones: (): Phone[] => [] };
