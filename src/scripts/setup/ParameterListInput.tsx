/*
 * Edits a list of texts. The text being typed is local state, while the list belongs to the parent
 * and is replaced as a whole through onChange, never changed in place. Enter, the button and
 * leaving the field all lead to add, which trims the text, appends it and empties the field. The
 * chips below remove a value by its place, not by its text.
 */
import { type KeyboardEvent, useState } from 'react';
import { RemovableChip } from '@/components/RemovableChip';
import { afterPress } from '@/kit/afterPress';
import { Button } from '@/kit/Button';
import type { FieldControl } from '@/kit/form/Field';
import { Input } from '@/kit/Input';
import { isLookAway } from '@/kit/isLookAway';
import { SvgIcon } from '@/kit/SvgIcon';
import { translate } from '../scripts.texts';
import { LONGEST_VALUE, MOST_VALUES } from './parameterForm';
import './ParameterListInput.css';

/**
 * The value and its change are typed anew for lists. The length limit is left out because it holds
 * for one text, not for the whole list.
 */
interface ParameterListInputProps
  extends Omit<FieldControl<unknown>, 'value' | 'onChange' | 'maxLength'> {
  value: readonly string[];
  onChange: (value: string[]) => void;
}

/** Several texts: one is typed and added, each of them can be taken away. */
export function ParameterListInput({ value, onChange, ...control }: ParameterListInputProps) {
  const [text, setText] = useState('');
  // With 50 values the field stays, but add does nothing and the placeholder tells the limit
  // instead.
  const isFull = value.length >= MOST_VALUES;
  const canAdd = text.trim() !== '' && !isFull && !control.disabled;

  function add() {
    // Enter and leaving the field come here whatever the state of the button, so the check has to
    // be repeated: without it a blank text would become an empty value.
    if (!canAdd) return;
    // ' 50 ' is added as '50'. A text that is already in the list is added again.
    onChange([...value, text.trim()]);
    setText('');
  }

  function addByKey(event: KeyboardEvent) {
    if (event.key !== 'Enter') return;
    // It would send the whole form.
    event.preventDefault();
    add();
  }

  return (
    <div className="tvx-parameter-list">
      {!control.disabled && (
        <div className="tvx-parameter-list__entry">
          <Input
            data-testid="parameter-list-input-field"
            {...control}
            required={false}
            placeholder={translate(
              isFull ? 'CUSTOM_DRIVERS.LIST_IS_FULL' : 'CUSTOM_DRIVERS.ADD_VALUE',
              { count: MOST_VALUES },
            )}
            maxLength={LONGEST_VALUE}
            value={text}
            onChange={({ target }) => setText(target.value)}
            onKeyDown={addByKey}
            // Whoever goes on to send the form means this value, too.
            onBlur={(event) => !isLookAway(event) && afterPress(event.target, add)}
          />
          <Button
            data-testid="add-to-list"
            leftIcon={<SvgIcon iconName="plus" size={1} />}
            disabled={!canAdd}
            onClick={add}
          >
            {translate('KIT.ADD')}
          </Button>
        </div>
      )}
      {value.length > 0 && (
        <div className="tvx-parameter-list__values">
          {value.map((one, place) => (
            <RemovableChip
              // biome-ignore lint/suspicious/noArrayIndexKey: the same value may be there twice
              key={`${place} ${one}`}
              data-testid="parameter-list-added-item"
              name={one}
              removal={translate('CUSTOM_DRIVERS.REMOVE_VALUE', { value: one })}
              onRemove={
                control.disabled
                  ? undefined
                  : () => onChange(value.filter((_, other) => other !== place))
              }
            />
          ))}
        </div>
      )}
    </div>
  );
}
