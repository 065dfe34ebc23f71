import { lookOf, ownBoxOf } from '@/domain/devices/facts/deviceIcon';
import { inject } from '@/platform/injector';
import { groomDto } from '../../core/groomDto';
import type { DeviceState } from './deviceState';

/** What a list's query brings of a device: the fields that its rows show, named for the store. */
export interface DeviceRow extends Partial<DeviceState> {
  id: number;
  type?: { id: number; internalId?: number; userType?: number | null } | null;
}

/** Rows bring the type; its picture comes from the catalogue. */
export function deviceStateFromRow(record: DeviceRow): DeviceState {
  const row: DeviceRow = groomDto(record);
  const userType = inject('userTypeService').getUserTypeInfo(row.type?.id);
  const { icon } = ownBoxOf(inServiceWords(row)) ?? lookOf(userType);
  return { ...row, icon } as DeviceState;
}

const inServiceWords = ({ vendor, model, type }: DeviceRow) => ({
  vendor,
  model,
  type: type ? { internal_id: type.internalId, user_type: type.userType } : undefined,
});
