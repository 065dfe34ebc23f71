/*
 * Declares a gallery entry with four examples: page controls, counter buttons, steppers and a file
 * drop area. The first three only pass fixed props; the upload example also keeps state, to show
 * the name of the file it was given.
 */
import { useRef, useState } from 'react';
import type { GalleryEntry } from '../../gallery/galleryEntry';
import { Card } from './Card';
import { CounterButton } from './CounterButton';
import { InputStepper } from './InputStepper';
import { Pagination } from './pagination/Pagination';
import { DragAndDropUpload } from './upload/DragAndDropUpload';

export const entry: GalleryEntry = {
  name: 'Pages, steps, files',
  use: 'Pages for a list that the service gives in parts; what is there already scrolls instead. Steps for a few ordered values; for many: a select.',
  examples: {
    Pagination: Pages,
    'Counts that lead somewhere: CounterButton': Counters,
    'Steps, with and without a confirmation: InputStepper': Steps,
    'Files, dropped anywhere on the card: DragAndDropUpload': Upload,
  },
};

/**
 * Pages are counted from zero, so page 2 of 7 is the one that reads 3. The three calls cover a
 * single page, a place near the start and one in the middle of a long list.
 */
function Pages() {
  return (
    <div className="gallery-stack">
      <Pagination count={1} />
      <Pagination count={7} page={2} />
      <Pagination count={20} page={9} />
    </div>
  );
}

function Counters() {
  // The index makes the numbers differ: 21 * index + 3 gives 3, 24, 45 and 66. The button after
  // them shows the loading state.
  return (
    <div className="gallery-row">
      {(['positive', 'negative', 'favourite', 'neutral'] as const).map((variant, index) => (
        <CounterButton key={variant} variant={variant} text={21 * index + 3} />
      ))}
      <CounterButton text={3} loading />
    </div>
  );
}

const periods = ['1 min', '5 min', '15 min', '1 hour'];

/**
 * Index 1 starts both filled steppers at "5 min"; the handler is what adds the confirmation to the
 * second. The third has no values and shows the empty state.
 */
function Steps() {
  return (
    <div className="gallery-row">
      <InputStepper values={periods} defaultValueIndex={1} />
      <InputStepper values={periods} defaultValueIndex={1} onConfirmClick={() => {}} />
      <InputStepper />
    </div>
  );
}

function Upload() {
  // The ref sits on the element around the card and is handed over as the drop zone, so the zone
  // is larger than the upload control itself.
  const area = useRef<HTMLDivElement>(null);
  // Only the first file of an upload is named; an upload without files sets an empty text.
  const [name, setName] = useState('No file yet');
  return (
    <div ref={area}>
      <Card p="md" flexDirection="column" gap="md">
        <DragAndDropUpload
          dropZone={area}
          subtitle="A configuration that was saved before"
          onUpload={([file]) => setName(file?.name ?? '')}
        />
        <output>{name}</output>
      </Card>
    </div>
  );
}
