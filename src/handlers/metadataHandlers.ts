import { tvxResource } from '@/api/tvxResource';

const metadata = tvxResource('metadata/:catalogue');

export interface UserTypeRecord {
  label: string;
  identifier: string;
  group?: { id: number; name: string };
}

export const errorCodesHandler = {
  getErrorCodes: () => metadata.get<Record<string, unknown>>({ catalogue: 'error-code' }),
};

export const oidSensorTypeHandler = {
  getSensorType: () => metadata.get<Record<string, unknown>>({ catalogue: 'oid-sensor-type' }),
};

export const userTypeHandler = {
  getUserTypes: () => metadata.get<Record<string, UserTypeRecord>>({ catalogue: 'user-type' }),
};
