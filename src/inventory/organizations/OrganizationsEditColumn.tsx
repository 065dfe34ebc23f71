/*
 * Edits or deletes the organizations that are selected in the table. The ids are looked up in the
 * store, and what the entries share is shown as properties. One organization is changed with a
 * comparison against what is stored, several are written one by one with a joint report. Deleting
 * asks first, then tracks the result, drops the row panels of what is gone and hands back to the
 * owner of the selection.
 */
import { useSelector } from 'react-redux';
import { useAnswer } from '@/api/useAnswer';
import { writeAll } from '@/api/writeAll';
import { deleteMany } from '@/components/outcome/deleteMany';
import { useTellOutcome } from '@/components/outcome/outcomeContext';
import { useRowPanels } from '@/components/sidePanel/useRowPanels';
import { ColumnProperty } from '@/devices/bulk/ColumnProperty';
import { isShared, multipleValues, summarize } from '@/devices/bulk/columnValue';
import type { RootState } from '@/domain/core/store';
import type { Organization } from '@/domain/organizations/organizationTable';
import { deleteOrganization, updateOrganization } from '@/domain/organizations/organizationWrites';
import { Button } from '@/kit/Button';
import { askForText } from '@/kit/form/askForText';
import { translate as translateKit } from '@/kit/kit.texts';
import { openLayer } from '@/kit/layers/openLayer';
import { SvgIcon } from '@/kit/SvgIcon';
import { track } from '@/platform/track';
import { EditOrganizationNamePopup } from './EditOrganizationNamePopup';
import { organizationCounters, searchedOrganizations } from './organizationQueries';
import { translate } from './organizations.texts';
import '@/devices/bulk/DeviceEditColumn.css';
import './OrganizationsEditColumn.css';

interface OrganizationsEditColumnProps {
  ids: readonly number[];
  /** Also after a refusal: nothing stays selected. */
  onDeleted: () => void;
}

const TEXTS = 'INVENTORY_DASHBOARD.ORGANIZATIONS.EDIT_SIDE_PANEL';
/**
 * Names an organization in the summary as well as in reports about several.
 */
const nameOf = ({ name }: Organization) => name;

/** What the selected organizations have in common, and the way to change it for all of them. */
export function OrganizationsEditColumn({ ids, onDeleted }: OrganizationsEditColumnProps) {
  const entities = useSelector(({ orm }: RootState) => orm.Organization.entities);
  // Ids that the store does not know drop out: with ids 3 and 7, and 7 unknown, the column treats
  // the selection as organization 3 alone.
  const organizations = ids.flatMap((id) => entities[id] ?? []);
  const { answer: counters } = useAnswer(organizationCounters());
  const tell = useTellOutcome();
  const { forget } = useRowPanels();
  const [first] = organizations;
  // Nothing found means nothing to edit. The hooks have all run by here, so their order stays the
  // same.
  if (!first) return null;
  // Counts the organizations found, not the ids passed in. Texts, tracking and the choice between
  // one and several all rest on it.
  const count = organizations.length;

  function editReference() {
    // The field starts with the reference only if all of them have the same one. With "A-7" and
    // "B-2" it starts empty, so that neither looks like the value of both.
    const isSame = isShared(organizations, ({ externalReference }) => externalReference);
    askForText({
      icon: 'edit',
      title: translate(`${TEXTS}.EDIT_EXT_REF`),
      subTitle: count === 1 ? first?.name : translate(`${TEXTS}.SELECTED`, { count }),
      label: translate('INVENTORY_DASHBOARD.ORGANIZATIONS.EXTERNAL_REFERENCE'),
      text: (isSame && first?.externalReference) || '',
      isOptional: true,
      submitText: translateKit('KIT.SAVE'),
      failed: `${TEXTS}.REFERENCE_NOT_CHANGED`,
      // A single organization is compared with the stored reference, where null counts as an empty
      // text. For several there is no such comparison: each gets the typed reference, and the
      // outcome names those that failed.
      onSubmit: (external_reference, compare) =>
        first && count === 1
          ? updateOrganization(first.id, { external_reference }, (stored) =>
              compare(stored.external_reference ?? ''),
            )
          : writeAll(organizations, ({ id }) => updateOrganization(id, { external_reference }), {
              failed: `${TEXTS}.NOT_CHANGED`,
              nameOf,
              tell: (outcome) =>
                tell({ outcome, done: `${TEXTS}.CHANGED`, refused: `${TEXTS}.NOT_CHANGED` }),
            }),
    });
  }

  // The outcome is split into done and failed, since some organizations may be deleted while the
  // service refuses others.
  async function remove() {
    const outcome = await deleteMany(
      organizations,
      ({ id }) => deleteOrganization(id),
      {
        asks: {
          title: translate(`${TEXTS}.DELETE_ORGANIZATION`, { count }),
          subTitle: translate(`${TEXTS}.CONFIRM_DELETE`, { count }),
        },
        done: `${TEXTS}.DELETED`,
        refused: `${TEXTS}.NOT_DELETED`,
        nameOf,
        renews: [searchedOrganizations, organizationCounters],
      },
      tell,
    );
    // Without an outcome there is nothing to report: no event is tracked, and the selection stays
    // as it was.
    if (!outcome) return;
    const error_count = outcome.failed.length;
    // With 3 selected, no failure gives "deleted", 3 failures give "error" and 1 failure gives
    // "partial_error" with an error_count of 1. Spreading false adds no key, so a full success
    // carries no error_count.
    track('INVENTORY_DASHBOARD_ORGANIZATIONS_DELETE', {
      selected_count: count,
      result: error_count === 0 ? 'deleted' : error_count === count ? 'error' : 'partial_error',
      ...(error_count > 0 && { error_count }),
    });
    // Only what was really deleted is forgotten; refused organizations still have their rows.
    forget(outcome.done.map(({ id }) => id));
    onDeleted();
  }

  // The name can be edited for one organization only, as names are unique. The delete button gets
  // a text instead of true once the selection covers all that are counted, such as 3 of 3. Until
  // the counters have arrived it gets true.
  return (
    <div className="tvx-edit-column tvx-organizations-edit">
      <dl className="tvx-column-properties">
        <ColumnProperty
          property={translate('INVENTORY_DASHBOARD.ORGANIZATIONS.EDIT_SIDE_PANEL.NAME')}
          value={count === 1 ? summarize(organizations, nameOf) : multipleValues()}
          onEdit={
            count === 1
              ? () => openLayer(EditOrganizationNamePopup, { organization: first })
              : undefined
          }
        />
        <ColumnProperty
          property={translate('INVENTORY_DASHBOARD.ORGANIZATIONS.EXTERNAL_REFERENCE')}
          value={summarize(organizations, ({ externalReference }) => externalReference)}
          onEdit={editReference}
        />
      </dl>
      <Button
        variant="negative"
        leftIcon={<SvgIcon iconName="delete" size={2} />}
        right={counters && counters.total <= count ? `${TEXTS}.DELETE_LAST_ORG` : true}
        onClick={() => void remove()}
      >
        {translate(`${TEXTS}.DELETE_N_ORGANIZATION`, { count })}
      </Button>
    </div>
  );
}
