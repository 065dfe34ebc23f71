/*
 * Describes the two tables of disks and renders the one that is asked for. Each kind has its own
 * list of columns, while `OsTable` does the actual work for both. The kind, 'physical' or
 * 'logical', picks the columns and is also built into the path of the rows and the file name, so
 * renaming it changes all three.
 */
import './system.texts';
import { type OsColumn, OsTable } from './OsTable';

/**
 * Columns appear as `OsTable` arranges them; `key` names the member of a disk that each one is
 * for. `size` is in bytes, while `partitions` is a plain count and has no unit.
 */
const physical: OsColumn[] = [
  { key: 'id', title: 'OS_INFORMATION.ID', filter: false, width: 52 },
  { key: 'model', title: 'OS_INFORMATION.MODEL', isIdentifier: true, width: 150 },
  { key: 'status', title: 'OS_INFORMATION.STATUS', filter: 'choice', width: 110 },
  { key: 'size', title: 'OS_INFORMATION.SIZE', type: 'NUMBER', unit: 'B', width: 110 },
  { key: 'type', title: 'OS_INFORMATION.TYPE', filter: 'choice', width: 110 },
  { key: 'media_type', title: 'OS_INFORMATION.MEDIA_TYPE', filter: 'choice', width: 120 },
  { key: 'vendor', title: 'OS_INFORMATION.VENDOR', filter: 'choice', width: 120 },
  { key: 'serial_number', title: 'OS_INFORMATION.SERIAL_NUMBER' },
  { key: 'firmware_version', title: 'OS_INFORMATION.FIRMWARE' },
  { key: 'partitions', title: 'OS_INFORMATION.PARTITIONS', type: 'NUMBER', width: 100 },
  { key: 'is_internal', title: 'OS_INFORMATION.INTERNAL', type: 'BOOLEAN', width: 100 },
  { key: 'protocol', title: 'OS_INFORMATION.PROTOCOL', filter: 'choice', width: 110 },
  { key: 'is_removable', title: 'OS_INFORMATION.REMOVABLE', type: 'BOOLEAN', width: 110 },
];

/**
 * A logical disk is identified by its name, where a physical one goes by its model. `usage` is a
 * percentage and the one column with a `warnsFrom`, set to 95. `physical_id` and `physical_ids`
 * are separate members, each with a column of its own.
 */
const logical: OsColumn[] = [
  { key: 'id', title: 'OS_INFORMATION.ID', filter: false, width: 52 },
  { key: 'name', title: 'OS_INFORMATION.NAME', isIdentifier: true, width: 150 },
  {
    key: 'usage',
    title: 'OS_INFORMATION.USAGE',
    type: 'NUMBER',
    unit: '%',
    warnsFrom: 95,
    width: 190,
  },
  { key: 'size', title: 'OS_INFORMATION.SIZE', type: 'NUMBER', unit: 'B', width: 110 },
  { key: 'free_space', title: 'OS_INFORMATION.FREE_SPACE', type: 'NUMBER', unit: 'B', width: 180 },
  { key: 'type', title: 'OS_INFORMATION.TYPE', filter: 'choice', width: 110 },
  { key: 'can_write', title: 'OS_INFORMATION.WRITABLE', type: 'BOOLEAN', width: 100 },
  { key: 'physical_id', title: 'OS_INFORMATION.PHYSICAL_ID', width: 120 },
  { key: 'physical_ids', title: 'OS_INFORMATION.PHYSICAL_IDS', width: 120 },
  { key: 'mount_point', title: 'OS_INFORMATION.MOUNT_POINT' },
  { key: 'is_mounted', title: 'OS_INFORMATION.MOUNTED', type: 'BOOLEAN', width: 100 },
  { key: 'serial_number', title: 'OS_INFORMATION.SERIAL_NUMBER' },
  { key: 'file_system', title: 'OS_INFORMATION.FILE_SYSTEM', filter: 'choice', width: 120 },
  { key: 'bitlocker_status', title: 'OS_INFORMATION.BITLOCKER', filter: 'choice' },
];

/**
 * The keys are the values that `type` accepts. A third one would be accepted at once, but would
 * get the title of logical disks, since the title just tells 'physical' from the rest.
 */
const disks = { physical, logical };

/** The disks that are built in, or what the system makes of them. */
export function OsDisksTable({ type }: { type: keyof typeof disks }) {
  // For 'logical' the rows come from `system/disk/logical` and the file is named `logical_disks`.
  // `tree` is the same for both kinds.
  return (
    <OsTable
      title={type === 'physical' ? 'OS_INFORMATION.PHYSICAL_DISK' : 'OS_INFORMATION.LOGICAL_DISK'}
      tree="system/disk"
      rows={`system/disk/${type}`}
      columns={disks[type]}
      fileName={`${type}_disks`}
    />
  );
}
