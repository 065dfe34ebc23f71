/*
 * Asks one question in a popup, with a radio button for each option and, if wanted, a button for
 * the direction. The owner holds the record and opens or closes the popup by handing in another
 * one. Clicks change only the pending copy kept here, and confirming passes its option and
 * direction to the record's onChange.
 */
import { useId, useState } from 'react';
import { Button } from '@/kit/Button';
import { Popup } from '@/kit/layers/Popup';
import { Radio } from '@/kit/Radio';
import { SvgIcon } from '@/kit/SvgIcon';
import { translate } from './options.texts';
import './OptionChoicePopup.css';

/** A choice by the name that people read. */
export interface NamedOption {
  name: string;
}

/** What the popup asks, and what becomes of the answer. */
export interface ChoiceRecord {
  popup: boolean;
  title: string;
  options: readonly NamedOption[];
  activeFilter: NamedOption | undefined;
  reversed: boolean;
  /** The direction can be chosen as well. */
  showReversed: boolean;
  /**
   * Called on confirming. Where the direction is not offered, `reversed` comes back as it was
   * given.
   */
  onChange(option: NamedOption, reversed: boolean): void;
}

interface OptionChoicePopupProps {
  openPopup: ChoiceRecord;
  setOpenPopup: (record: ChoiceRecord) => void;
}

/** One choice of several. Nothing counts until it is confirmed. */
export function OptionChoicePopup({ openPopup, setOpenPopup }: OptionChoicePopupProps) {
  const id = useId();
  const [pending, setPending] = useState(openPopup);
  const [record, setRecord] = useState(openPopup);
  // Another record, told by identity, replaces the pending answer during rendering. Closing makes
  // a new record too, so a radio picked before Escape is forgotten by the next opening. Storing
  // the record ends the repetition, as the next pass finds both equal.
  if (record !== openPopup) {
    setRecord(openPopup);
    setPending(openPopup);
  }
  const { activeFilter, reversed } = pending;
  const direction = (
    <Button
      type="navigation"
      height="small"
      aria-label={translate('DEVICE.LIST.REVERSE')}
      title={translate('DEVICE.LIST.REVERSE')}
      onClick={() => setPending({ ...pending, reversed: !reversed })}
    >
      <SvgIcon iconName={reversed ? 'sorting-za' : 'sorting-az'} />
    </Button>
  );

  // Closes first, then answers. With nothing preselected or picked, the popup closes without
  // calling onChange.
  function confirm() {
    setOpenPopup({ ...pending, popup: false });
    if (activeFilter) openPopup.onChange(activeFilter, reversed);
  }

  return (
    <Popup.Config
      show={openPopup.popup}
      onCloseClick={() => setOpenPopup({ ...openPopup, popup: false })}
      title={openPopup.title}
      hideSecondaryButton
      primaryButton={<Button onClick={confirm}>{translate('DONE')}</Button>}
      variant="positive"
    >
      <ul className="tvx-option-choice">
        {openPopup.options.map((option, index) => {
          // Options are told apart by name, which is also their key, so names must be unique
          // within a list.
          const isChosen = option.name === activeFilter?.name;
          return (
            <li key={option.name}>
              <label htmlFor={`${id}-${index}`}>
                <Radio
                  id={`${id}-${index}`}
                  name="available_options"
                  value={option.name}
                  checked={isChosen}
                  onChange={() => setPending({ ...pending, activeFilter: option })}
                />
                {option.name}
              </label>
              {isChosen && openPopup.showReversed && direction}
            </li>
          );
        })}
      </ul>
    </Popup.Config>
  );
}
