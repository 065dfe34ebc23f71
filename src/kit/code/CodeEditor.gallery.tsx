/*
 * Shows the editor twice for the gallery, each time in a card of fixed height: once to write in,
 * with a line marked through `onMount`, and once read-only beside its map.
 */
import type { GalleryEntry } from '../../../gallery/galleryEntry';
import { Card } from '../Card';
import { CodeEditor } from './CodeEditor';
import { markLines } from './codeMarks';

export const entry: GalleryEntry = {
  name: 'Code editor',
  use: 'For code that people read or write. It is large, so a screen fetches it with `lazyPart`.',
  examples: { 'With a line that is wrong': Written, 'To read, with its map': Read },
  isDrawnOnce: true,
};

const CODE = `/** Reads how warm it is. */
function get_status() {
  const { temperature } = device.read('/climate');
  show('Temperature', temperature, 'C';
}
`;

function Written() {
  return (
    <Card p="none" style={{ height: 160, overflow: 'hidden' }}>
      <CodeEditor
        label="Code"
        initialText={CODE}
        onMount={(editor) => editor.dispatch({ effects: markLines.of([4]) })}
      />
    </Card>
  );
}

/**
 * Nine copies make the text higher than the card, so there is something to scroll.
 */
function Read() {
  return (
    <Card p="none" style={{ height: 160, overflow: 'hidden' }}>
      <CodeEditor label="Code" initialText={CODE.repeat(9)} isReadOnly hasMap />
    </Card>
  );
}
