/*
 * Shows the actions for the whole selection: those given as children, then merging, then deleting.
 * Deleting looks up the devices, leaves the rest to deleteDevices, and reports to the owner which
 * ones are gone.
 */
import { type ReactNode, use } from 'react';
import { useTellOutcome } from '@/components/outcome/outcomeContext';
import { Button } from '@/kit/Button';
import { SvgIcon } from '@/kit/SvgIcon';
import { MergeDeviceActionRow } from '../merged/MergeDeviceActionRow';
import { DeviceSource } from '../row/DeviceSource';
import { translate } from './bulk.texts';
import { deleteDevices } from './deleteDevices';

export interface SelectionActionsProps {
  deviceIds: readonly number[];
  /** Some devices are gone, and maybe others could not be deleted. */
  onDevicesDeleted?: ((deviceIds: readonly number[], hasFailed: boolean) => void) | undefined;
  onDevicesMerged: () => void;
  children?: ReactNode;
}

/** What is done with the selected devices as a whole. */
export function SelectionActions({
  deviceIds,
  onDevicesDeleted,
  onDevicesMerged,
  children,
}: SelectionActionsProps) {
  const getDevice = use(DeviceSource);
  const tell = useTellOutcome();

  async function remove() {
    // An id that getDevice does not find is dropped, because an empty array adds nothing in
    // flatMap: of the ids 4, 5 and 6 with 5 unknown, two devices remain.
    const devices = deviceIds.flatMap((id) => getDevice(id) ?? []);
    const outcome = await deleteDevices(devices, tell);
    // Without an outcome there is nothing to report, so the owner is not called and keeps its
    // selection.
    if (!outcome) return;
    // Reports the devices that were deleted, not those asked for. If 4 is done and 6 failed, the
    // owner gets [4] and true.
    onDevicesDeleted?.(
      outcome.done.map(({ id }) => id),
      outcome.failed.length > 0,
    );
  }
  return (
    <div className="tvx-edit-column__actions">
      {children}
      <MergeDeviceActionRow deviceIds={deviceIds} onDevicesMerged={onDevicesMerged} />
      <Button
        variant="negative"
        type="option"
        leftIcon={<SvgIcon iconName="delete" size={1} />}
        onClick={() => void remove()}
      >
        {translate('EDIT_COLUMN.DELETE')}
      </Button>
    </div>
  );
}
