import { graphqlQuery } from '@/api/graphql';
import { question } from '@/api/question';
import { soundRecords } from '@/api/soundRecords';

/** Something that devices tell: once, or in a table with columns. */
export interface MibNode {
  oid: string;
  name: string;
  description?: string | null;
  value_type: number;
  node_type: 'TABLE' | 'COLUMN' | 'SCALAR';
}

export interface MibOfDevices {
  mib_id: string;
  mib_name: string;
  /** The devices that know it. */
  device_ids: number[];
  oids: MibNode[];
}

const SUPPORTED_MIB = `query supported_mib_of_devices(
  $device_ids: [Int]!
  $node_type: [String]
  $text_match: String
  $oid: String
) {
  supported_mib(
    device_ids: $device_ids
    node_type: $node_type
    text_match: $text_match
    oid: $oid
  ) {
    data { mib_id mib_name device_ids oids { oid name description value_type node_type } }
  }
}`;

interface Wanted {
  device_ids: readonly number[];
  node_type: readonly MibNode['node_type'][];
  text_match?: string;
  /** That of a table, for its columns. */
  oid?: string;
}

/** What some devices offer over SNMP, by the MIB that describes it. */
export const mibsOfDevices = question('mibsOfDevices', async (lifetime, variables: Wanted) => {
  if (variables.device_ids.length === 0) return [];
  const { data } = await graphqlQuery<{ supported_mib: { data: MibOfDevices[] } }>(
    { query: SUPPORTED_MIB, variables: { ...variables }, fetchPolicy: 'no-cache', lifetime },
    'supported_mib_of_devices',
  );
  return soundRecords(data.supported_mib.data, 'What devices offer over SNMP', ['mib_name'], {
    device_ids: 'ids',
  })
    .map((mib) => ({
      ...mib,
      device_ids: mib.device_ids ?? [],
      oids: soundRecords(mib.oids, 'What a MIB describes', ['oid', 'name']),
    }))
    .filter(({ oids }) => oids.length > 0);
});
