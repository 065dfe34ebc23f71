/*
 * Shows one SNMP community of the selected devices as a secret field and saves what is typed into
 * it. The right chooses both the caption and the field that is sent. After useDeviceEdit has made
 * the change, the same input goes into the summary.
 */
import { translate } from './bulk.texts';
import type { ColumnValue } from './columnValue';
import { TypedProperty } from './TypedProperty';
import { useDeviceEdit } from './useDeviceEdit';
import { takeInSummary } from './useDeviceSummary';

/**
 * The keys are also text keys for the caption and the allowed values of right.
 */
const FIELDS = { READ: 'snmp_read_community', READ_WRITE: 'snmp_write_community' } as const;

interface CommunityPropertyProps {
  deviceIds: readonly number[];
  /** What it lets people do. */
  right: keyof typeof FIELDS;
  value: ColumnValue | undefined;
}

/** One SNMP community of the selected devices; a stored one is never shown. */
export function CommunityProperty({ deviceIds, right, value }: CommunityPropertyProps) {
  const { edit, isBusy } = useDeviceEdit(deviceIds);
  const what = translate(right);

  async function save(community: string) {
    // Holds the one field that was edited: READ sets snmp_read_community and leaves the write
    // community out.
    const input = { snmp_authentication: { [FIELDS[right]]: community } };
    // The devices here hold no secrets.
    const done = await edit({ input, change: {}, what, device_setting: 'SNMP Credentials' });
    // Takes in just the ids that edit returned, so the summary of the other selected devices stays
    // as it was.
    takeInSummary(done.map((id) => ({ id, ...input })));
  }
  return (
    <TypedProperty
      property={what}
      value={value}
      isBusy={isBusy}
      title={translate('MANAGE.EDIT_SNMP_V2_COMMUNITIES')}
      subTitle={translate('EDIT_COLUMN.DEVICES', { count: deviceIds.length })}
      isSecret
      failed="EDIT_COLUMN.NOT_CHANGED"
      onSave={save}
    />
  );
}
