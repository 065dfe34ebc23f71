import type { Variable } from '@/requests/variables/variableRequests';

/** What is told of a system, from top to bottom. */
type OsSection =
  'BASIC_INFO' | 'MEMORY' | 'PHYSICAL_DISKS' | 'LOGICAL_DISKS' | 'VIRTUAL_MACHINES' | 'SENSORS';

const computer: readonly OsSection[] = ['BASIC_INFO', 'MEMORY', 'PHYSICAL_DISKS', 'LOGICAL_DISKS'];
const managementBoard: readonly OsSection[] = ['BASIC_INFO', 'SENSORS'];

const families = new Map([
  ['esxi', [...computer, 'VIRTUAL_MACHINES']],
  ['windows', computer],
  ['linux', computer],
  ['macos', computer],
  ['idrac', managementBoard],
  ['hp_ilo', managementBoard],
]) as ReadonlyMap<string, readonly OsSection[]>;

/** The last part of its path: "software/os/name" is the name. */
export const factName = ({ path }: Variable): string => path.split('/').at(-1) ?? path;

/** By the family that the system says it belongs to; nothing is known of others. */
export function sectionsOf(facts: readonly Variable[]): readonly OsSection[] {
  const family = facts.find((fact) => factName(fact) === 'family')?.value;
  return families.get(family ?? '') ?? [];
}
