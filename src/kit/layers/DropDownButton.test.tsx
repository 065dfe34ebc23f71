/*
 * Checks DropDownButton through real presses and typing: what opens and closes the list, what its
 * owner hears of it, and that its content survives being closed. Most cases draw the same button
 * beside an outside one, Map, and read the state from the test id of the layer. The last cases
 * cover a popup opened from within the list and the phone app.
 */
import { cleanup, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { createRef, type RefObject, useState } from 'react';
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest';
import '@/kit/kit.texts';
import { DropDownButton, type DropDownButtonProps } from './DropDownButton';
import { Popup } from './Popup';

const user = userEvent.setup();
/**
 * Shared by the cases, so its calls are cleared before each; otherwise the exact lists of calls
 * below would include those of earlier cases.
 */
const onToggleDropdown = vi.fn();
let outside: RefObject<HTMLButtonElement | null>;

beforeEach(() => {
  onToggleDropdown.mockClear();
  outside = createRef();
});
afterEach(() => {
  cleanup();
  vi.unstubAllGlobals();
  // Set by the phone case. Left in place, it would make later cases open a popup instead of the
  // list.
  delete window.tarvexNative;
});

function draw(props: Partial<DropDownButtonProps> = {}) {
  return (
    <>
      <DropDownButton
        buttonPlaceholder="Columns"
        onToggleDropdown={onToggleDropdown}
        mobilePopupTitle="Choose columns"
        {...props}
      >
        <input aria-label="Filter" />
      </DropDownButton>
      <button type="button" ref={outside}>
        Map
      </button>
    </>
  );
}

/**
 * The layer is marked as visible or hidden by its test id, so finding the content alone would not
 * prove that the list is open.
 */
const isOpen = () => screen.queryByTestId('dropdownButton-visible') !== null;
const press = (name: string) => user.click(screen.getByRole('button', { name }));

describe('the list of a button', () => {
  // A press on a label is followed by a second click, on its input. Closing must not get in the
  // way of that one, hence the check that onChange ran.
  it('closes by a press on the words of a choice, once that has been taken', async () => {
    const onChange = vi.fn();
    render(
      <DropDownButton buttonPlaceholder="Status" forceCloseOnInnerClick>
        <fieldset>
          <input type="radio" id="offline" onChange={onChange} />
          <label htmlFor="offline">Offline</label>
        </fieldset>
      </DropDownButton>,
    );
    await press('Status');
    await user.click(screen.getByText('Offline'));
    expect(onChange).toHaveBeenCalledOnce();
    expect(isOpen()).toBe(false);
  });

  // Three presses give open, closed, open, and the owner hears of each change once.
  it('opens and closes by the button and keeps what was typed', async () => {
    render(draw());
    await press('Columns');
    await user.type(screen.getByLabelText('Filter'), 'port');
    await press('Columns');
    expect(isOpen()).toBe(false);
    await press('Columns');
    expect(screen.getByLabelText<HTMLInputElement>('Filter').value).toBe('port');
    expect(onToggleDropdown.mock.calls).toEqual([[true], [false], [true]]);
  });

  // The word 'ignored' stands in the table because outside is only created in beforeEach, after
  // the rows have been built; the case itself turns it into notTriggeringRefs.
  it.each([
    ['a press elsewhere closes it', {}, () => press('Map'), false],
    ['a press inside leaves it', {}, () => user.click(screen.getByLabelText('Filter')), true],
    [
      'a press inside closes it when told to',
      { forceCloseOnInnerClick: true },
      () => user.click(screen.getByLabelText('Filter')),
      false,
    ],
    ['a press on what belongs to it leaves it', 'ignored', () => press('Map'), true],
  ])('%s', async (_, props, act, expected) => {
    render(draw(props === 'ignored' ? { notTriggeringRefs: [outside] } : (props as object)));
    await press('Columns');
    await act();
    expect(isOpen()).toBe(expected);
  });

  // The press on the disabled button is not reported. The second drawing leaves out disabled and
  // opens the list by its property, which accounts for the single call with true.
  it('follows its owner, and stays closed while disabled', async () => {
    const { rerender } = render(draw({ disabled: true }));
    await press('Columns');
    expect(isOpen()).toBe(false);
    rerender(draw({ isDropDownOpen: true }));
    expect(isOpen()).toBe(true);
    expect(onToggleDropdown.mock.calls).toEqual([[true]]);
  });
});

/**
 * Keeps the popup's state inside the list, so the popup has to outlast the closing of the list
 * that holds its opener.
 */
function AskingItem() {
  const [isAsking, setAsking] = useState(false);
  return (
    <>
      <button type="button" onClick={() => setAsking(true)}>
        Delete
      </button>
      <Popup.Alert show={isAsking} title="Sure?" onCloseClick={() => setAsking(false)} />
    </>
  );
}

// Delete is out of sight by the time Escape closes the popup, so the focus goes to the button of
// the list.
it('gets the focus back from a popup whose opener went away with the list', async () => {
  render(
    <DropDownButton buttonPlaceholder="More" forceCloseOnInnerClick>
      <div>
        <AskingItem />
      </div>
    </DropDownButton>,
  );
  await press('More');
  await press('Delete');
  expect(isOpen()).toBe(false);
  await user.keyboard('{Escape}');
  expect(document.activeElement).toBe(screen.getByRole('button', { name: 'More' }));
});

it('opens a popup on the phone app, which keeps what was typed as well', async () => {
  window.tarvexNative = { ready: Promise.resolve() };
  render(draw());
  await press('Columns');
  expect(screen.getByRole('dialog', { name: 'Choose columns' })).toBeDefined();
  await user.type(screen.getByLabelText('Filter'), 'port');
  await press('Close');
  // Closing takes the field out of the document here, so the value found afterwards comes from
  // kept content.
  expect(screen.queryByLabelText('Filter')).toBeNull();
  await press('Columns');
  expect(screen.getByLabelText<HTMLInputElement>('Filter').value).toBe('port');
});
