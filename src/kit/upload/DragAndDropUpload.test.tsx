/*
 * Drives the upload row with fired drag events and a simulated user, then checks what `onUpload`
 * received and whether the drop label shows. The cases cover a drop zone around the row, a file
 * held over the page, and the hidden file input.
 */
import { cleanup, createEvent, fireEvent, render, screen } from '@testing-library/react';
import userEvent from '@testing-library/user-event';
import { createRef } from 'react';
import { afterEach, expect, it, vi } from 'vitest';
import '@/kit/kit.texts';
import { DragAndDropUpload } from './DragAndDropUpload';

afterEach(cleanup);

const files = ['a.json', 'b.json', 'c.json'].map((name) => new File(['{}'], name));

/**
 * The hook tells by `relatedTarget` whether a drag went on to a part inside the area or out of it,
 * so that is set on the event before it is fired.
 */
function leave(area: HTMLElement, relatedTarget: Element) {
  const event = createEvent.dragLeave(area);
  Object.defineProperty(event, 'relatedTarget', { value: relatedTarget });
  fireEvent(area, event);
}

it('takes one of several dropped files, and says over the whole area where to drop them', () => {
  const onUpload = vi.fn();
  const area = createRef<HTMLDivElement>();
  render(
    <div ref={area}>
      <p>Backups</p>
      <DragAndDropUpload onUpload={onUpload} dropZone={area} />
    </div>,
  );
  const list = area.current as HTMLElement;
  // Dragged text has no `Files` among its types, so no label appears.
  fireEvent.dragOver(list, { dataTransfer: { types: ['text/plain'] } });
  expect(screen.queryByText('Drop your file here')).toBeNull();
  const dataTransfer = { types: ['Files'], files };
  // `fireEvent` returns false once a listener has called `preventDefault`, which keeps the browser
  // from opening the file.
  expect(fireEvent.dragOver(list, { dataTransfer })).toBe(false);
  leave(list, screen.getByText('Backups'));
  expect(screen.getByText('Drop your file here')).toBeDefined();

  expect(fireEvent.drop(list, { dataTransfer })).toBe(false);
  // Three files are dropped, but `maxNumberOfFiles` is 1 by default: one call, with the first file
  // alone.
  expect(onUpload.mock.calls).toEqual([[[files[0]]]]);
  expect(screen.queryByText('Drop your file here')).toBeNull();
  fireEvent.dragOver(list, { dataTransfer });
  leave(list, document.body);
  expect(screen.queryByText('Drop your file here')).toBeNull();
});

it('calls for a file that is held elsewhere over the page', () => {
  const onUpload = vi.fn();
  render(<DragAndDropUpload onUpload={onUpload} isCalling />);
  const dataTransfer = { types: ['Files'], files };
  fireEvent.dragOver(document.body, { dataTransfer });
  expect(screen.getByText('Drop your file here')).toBeDefined();
  // This drop misses the row. The listener over the whole page hides the label, but the one that
  // takes files sits on the row and is not reached.
  fireEvent.drop(document.body, { dataTransfer });
  expect(screen.queryByText('Drop your file here')).toBeNull();
  expect(onUpload).not.toHaveBeenCalled();
});

it('opens the chooser from the row and its button, and takes the same file twice', async () => {
  const onUpload = vi.fn();
  render(<DragAndDropUpload onUpload={onUpload} multiFileUpload maxNumberOfFiles={2} />);
  const input = screen.getByTestId<HTMLInputElement>('hidden-file-upload');
  const open = vi.spyOn(input, 'click');
  await userEvent.click(screen.getByRole('button', { name: /Drop your files/ }));
  expect(open).toHaveBeenCalledOnce();

  await userEvent.upload(input, files);
  // The input is emptied after each choice, so the same files count as a new one; both times two
  // of the three get through.
  await userEvent.upload(input, files);
  expect(onUpload.mock.calls).toEqual([[files.slice(0, 2)], [files.slice(0, 2)]]);
});
