import { Button } from '@/kit/Button';
import { SvgIcon } from '@/kit/SvgIcon';
import { inject } from '@/platform/injector';
import {
  type FieldDirection,
  SYNC_TO_DOC_SYSTEM,
  SYNC_TO_TARVEX,
} from '@/requests/integrations/documentationSyncHandlers';
import type { FieldMapping } from '@/requests/integrations/fieldMappingHandler';
import { translate } from '../documentation.texts';
import { isTurnable } from './fieldNames';

interface FieldDirectionButtonProps {
  systemName: string;
  field: FieldMapping;
  isBusy: boolean;
  onChange: (direction: FieldDirection) => void;
}

/** Where a field is written. A press turns it round, where the field may travel both ways. */
export function FieldDirectionButton({
  systemName: documentationName,
  field,
  isBusy,
  onChange,
}: FieldDirectionButtonProps) {
  const canTurn = isTurnable(field.tarvex_field);
  const leadsThere = !canTurn || field.sync_direction === SYNC_TO_DOC_SYSTEM;
  const content = (
    <>
      <SvgIcon iconName={leadsThere ? 'becomes' : 'arrow-back'} size={1} />
      {translate(
        leadsThere
          ? 'EXTERNAL_INTEGRATIONS.DOCUMENTATION_SYSTEM.MATCH_FIELDS.DIRECTION.TO_DOC_SYSTEM'
          : 'EXTERNAL_INTEGRATIONS.DOCUMENTATION_SYSTEM.MATCH_FIELDS.DIRECTION.FROM_DOC_SYSTEM',
        { documentationName },
      )}
    </>
  );
  if (!canTurn) return <span className="tvx-field-direction">{content}</span>;

  function turn() {
    if (field.enabled) {
      onChange(leadsThere ? SYNC_TO_TARVEX : SYNC_TO_DOC_SYSTEM);
      return;
    }
    const reason =
      'EXTERNAL_INTEGRATIONS.DOCUMENTATION_SYSTEM.MATCH_FIELDS.NO_SWITCH_DIRECTION_POPUP';
    void inject('tvxPopup').alert({
      type: 'negative',
      title: translate(`${reason}.TITLE`),
      subTitle: translate(`${reason}.MESSAGE`),
    });
  }
  return (
    <Button
      variant="positive"
      type="navigation"
      height="small"
      data-testid="direction-button"
      className="tvx-field-direction"
      loading={isBusy}
      onClick={turn}
    >
      {content}
    </Button>
  );
}
