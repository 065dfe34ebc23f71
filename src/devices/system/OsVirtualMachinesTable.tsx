/*
 * Describes the columns for virtual machines and leaves the rest to OsTable, which loads the tree,
 * picks the rows and translates the titles. The plain import brings in system.texts, whose module
 * declaration adds the title keys to Texts.
 */
import './system.texts';
import { type OsColumn, OsTable } from './OsTable';

/**
 * Stands outside the component so that the array stays the same between renders; OsTable memoizes
 * its translated columns by it. The unit 'B' is not what a reader sees: the test of the download
 * expects a size in GiB.
 */
const columns: OsColumn[] = [
  { key: 'name', title: 'OS_INFORMATION.NAME', isIdentifier: true, width: 180 },
  { key: 'power_state', title: 'OS_INFORMATION.POWER_STATE', filter: 'choice', width: 180 },
  { key: 'guest_full_name', title: 'OS_INFORMATION.GUEST', filter: 'choice', width: 260 },
  { key: 'memory_size', title: 'OS_INFORMATION.MEMORY_SIZE', type: 'NUMBER', unit: 'B' },
  { key: 'num_cpu', title: 'OS_INFORMATION.PROCESSORS', type: 'NUMBER', width: 110 },
  {
    key: 'num_ethernet_cards',
    title: 'OS_INFORMATION.NETWORK_ADAPTERS',
    type: 'NUMBER',
    width: 190,
  },
  { key: 'num_virtual_disks', title: 'OS_INFORMATION.VIRTUAL_DISKS', type: 'NUMBER', width: 120 },
  { key: 'host_name', title: 'OS_INFORMATION.HOST_NAME' },
  { key: 'ip_address', title: 'OS_INFORMATION.IP_ADDRESS' },
  { key: 'vm_path_name', title: 'OS_INFORMATION.PATH', width: 240 },
  { key: 'instance_uuid', title: 'OS_INFORMATION.INSTANCE_UUID', width: 300 },
  { key: 'uuid', title: 'OS_INFORMATION.UUID', width: 300 },
  { key: 'boot_time', title: 'OS_INFORMATION.BOOT_TIME', type: 'DATETIME', width: 220 },
  { key: 'suspend_time', title: 'OS_INFORMATION.SUSPEND_TIME', type: 'DATETIME', width: 220 },
  { key: 'overall_status', title: 'OS_INFORMATION.OVERALL_STATUS', filter: 'choice' },
  { key: 'version', title: 'OS_INFORMATION.VERSION', filter: 'choice' },
];

/** The virtual machines that a host runs. */
export function OsVirtualMachinesTable() {
  // Tree and rows are one path here, so the rows lie directly at what is loaded.
  return (
    <OsTable
      title="OS_INFORMATION.VIRTUAL_MACHINES"
      tree="virtualization/vm"
      rows="virtualization/vm"
      columns={columns}
      fileName="virtual_machines"
    />
  );
}
