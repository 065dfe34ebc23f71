/*
 * Asks for a column name in a popup and hands it over once it is valid. The typed text is kept as
 * it is, while the check and the result use it without the spaces around it. Until Done is pressed
 * nothing leaves the popup.
 */
import { useState } from 'react';
import { Button } from '../Button';
import { Popup } from '../layers/Popup';
import { TextField } from '../TextField';
import { translate } from './table.texts';

interface EditColumnNamePopupProps {
  name: string;
  isOpen: boolean;
  onClose: () => void;
  onRename: (name: string) => void;
}

const MENU = 'MONITORING_DASHBOARDS.WIDGETS.MONITORING_TABLE.EDIT_COLUMN_MENU';
/**
 * Counted after trimming: 255 characters pass, 256 do not.
 */
const LONGEST = 255;
/** Letters beyond the limit are told, not swallowed. */
const TYPED = 10_000;

/** Asks for another name of a column. */
export function EditColumnNamePopup({ name, isOpen, onClose, onRename }: EditColumnNamePopupProps) {
  // The name is read only when the popup mounts. ColumnMenu mounts it afresh for each question, so
  // a text that was given up does not come back.
  const [typed, setTyped] = useState(name);
  // "  CPU " becomes "CPU", and spaces alone become an empty name, which is refused.
  const typedName = typed.trim();
  const isValid = typedName.length > 0 && typedName.length <= LONGEST;
  // Done is disabled while the name is invalid. The message is chosen by whether anything is left
  // after trimming: if so, the name can only be too long.
  return (
    <Popup.Config
      data-testid="rename-column-popup"
      show={isOpen}
      variant="positive"
      title={translate(`${MENU}.RENAME_COLUMN`)}
      onCloseClick={onClose}
      primaryButton={
        <Button
          data-testid="rename-column-button"
          disabled={!isValid}
          onClick={() => {
            // Closes first, so the owner gets the new name after its question has been ended.
            onClose();
            onRename(typedName);
          }}
        >
          {translate('DONE')}
        </Button>
      }
    >
      <TextField
        data-testid="rename-column-textfield"
        autoFocus
        required
        width="100%"
        maxLength={TYPED}
        label={translate(`${MENU}.COLUMN_NAME`)}
        value={typed}
        error={!isValid}
        errorMessage={translate(`${MENU}.COLUMN_NAME_${typedName ? 'TOO_LONG' : 'EMPTY'}`)}
        onChange={({ target }) => setTyped(target.value)}
      />
    </Popup.Config>
  );
}
