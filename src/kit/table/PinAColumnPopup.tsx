/*
 * Lets one of three radio buttons be chosen and hands the choice over when the primary button is
 * pressed. A pick changes only the state in here, so closing the popup without that press saves
 * nothing.
 */
import { useState } from 'react';
import { Button } from '../Button';
import { InputContainer, InputTitle } from '../InputContainer';
import { Popup } from '../layers/Popup';
import { Radio } from '../Radio';
import type { Column } from './column';
import { translate } from './table.texts';

type Pin = Column<never>['pinned'];

interface PinAColumnPopupProps {
  show: boolean;
  pinned: Pin;
  onCloseClick: () => void;
  onSave: (pinned: Pin) => void;
}

const MENU = 'MONITORING_DASHBOARDS.WIDGETS.MONITORING_TABLE.EDIT_COLUMN_MENU';
/**
 * Unpinned is undefined and not a word of its own, so a column without a pin ticks the first radio
 * through the plain comparison with chosen.
 */
const choices = [
  { pin: undefined, label: 'UNPIN' },
  { pin: 'left', label: `${MENU}.PIN_AT_LEFT` },
  { pin: 'right', label: `${MENU}.PIN_AT_RIGHT` },
] as const;

/** Asks at which edge a column stays while the others scroll. */
export function PinAColumnPopup({ show, pinned, onCloseClick, onSave }: PinAColumnPopupProps) {
  // The prop gives the first choice only; a popup that stays mounted keeps its own when the prop
  // changes.
  const [chosen, choose] = useState(pinned);
  return (
    <Popup.Config
      show={show}
      variant="positive"
      title={translate(`${MENU}.PIN_COLUMN`)}
      onCloseClick={onCloseClick}
      hideSecondaryButton
      primaryButton={<Button onClick={() => onSave(chosen)}>{translate('DONE')}</Button>}
    >
      {choices.map(({ pin, label }) => (
        <InputContainer key={label}>
          <Radio
            id={`pin-${label}`}
            name="pin_column"
            checked={chosen === pin}
            onChange={() => choose(pin)}
          />
          <InputTitle htmlFor={`pin-${label}`}>{translate(label)}</InputTitle>
        </InputContainer>
      ))}
    </Popup.Config>
  );
}
