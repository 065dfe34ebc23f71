/*
 * Draws a scrolling list of radios or checkboxes but keeps only the rows near the view in the
 * document. The scroll position decides which rows are drawn, and one active place decides which
 * row the keyboard can reach. Keys move that place, the row is drawn, and only then is it focused
 * and scrolled into view. What is chosen belongs to the owner and is asked for with each render.
 */
import { type KeyboardEvent, type MouseEvent, useEffect, useId, useRef, useState } from 'react';
import { flushSync } from 'react-dom';
import { Checkbox } from '../Checkbox';
import { findByLetter } from '../listKeys';
import { Radio } from '../Radio';
import type { Choice } from './column';
import { rowsToDraw, scrollTo } from './inView';
import { useSight } from './useSight';
import './ChoiceList.css';

interface ChoiceListProps {
  /** Names the list. */
  title: string;
  choices: readonly Choice[];
  isChosen: (choice: Choice) => boolean;
  onChoose: (choice: Choice) => void;
  /** Each can be ticked, instead of one alone. */
  isMultiple: boolean;
  /** Begins with the keyboard at what is chosen. */
  takesFocus: boolean;
  onClick?: ((event: MouseEvent) => void) | undefined;
}

/**
 * Rows are placed by multiplying their index with this, so a row of another height would overlap
 * the next or leave a gap.
 */
const ROW_HEIGHT = 34;
const ROWS_IN_VIEW = 9;

/** Any number of choices, of which only those in view are drawn. */
export function ChoiceList(props: ChoiceListProps) {
  const { title, choices, isChosen, onChoose, isMultiple, takesFocus, onClick } = props;
  const name = useId();
  const area = useRef<HTMLFieldSetElement>(null);
  // Starts at the first chosen row; findIndex gives -1 when there is none, which becomes row 0.
  const [active, setActive] = useState(() => Math.max(choices.findIndex(isChosen), 0));
  // The first row in view: scrolled by 340 pixels, it is row 10.
  const first = useSight(area, ({ scrollTop }) => Math.floor(scrollTop / ROW_HEIGHT));
  const drawn = rowsToDraw(first, ROWS_IN_VIEW, choices.length);
  // The active row stays drawn when it is scrolled away, since it alone can be reached with Tab
  // and removing a focused row would lose the focus. The length check covers an empty list or one
  // that became shorter.
  if (!drawn.includes(active) && active < choices.length) drawn.push(active);

  // Focuses a row that is already drawn and scrolls to it. Places count from 0 but aria-posinset
  // from 1. The browser's own scrolling on focus is turned off, so that scrollTo alone sets the
  // position.
  function reveal(place: number) {
    const list = area.current;
    if (!list) return;
    list
      .querySelector<HTMLElement>(`[aria-posinset="${place + 1}"]`)
      ?.focus({ preventScroll: true });
    list.scrollTop = scrollTo(
      { start: place * ROW_HEIGHT, size: ROW_HEIGHT },
      { start: list.scrollTop, size: list.clientHeight },
    );
  }
  // biome-ignore lint/correctness/useExhaustiveDependencies: once, when it opens
  useEffect(() => {
    // The active row is part of the first render however far down it is, so it can be found here.
    if (takesFocus) reveal(active);
  }, []);

  function onKeyDown(event: KeyboardEvent<HTMLElement>) {
    // Combinations with these keys are left to the browser and the page.
    if (event.ctrlKey || event.metaKey || event.altKey) return;
    const next = nextPlace(event, active, choices);
    // Radios and checkboxes do not react to Enter by themselves, so it is turned into a click on
    // the focused one.
    if (event.key === 'Enter') (event.target as HTMLElement).click();
    else if (next === undefined) return;
    else {
      // It must be drawn before it can have the focus.
      flushSync(() => setActive(next));
      reveal(next);
    }
    // Without this an arrow key would also choose the next radio of the group, where it should
    // only move the focus.
    event.preventDefault();
  }

  const Control = isMultiple ? Checkbox : Radio;
  // The height is 8.5 rows, 289 pixels, so the ninth row is cut in half while there are more.
  return (
    <fieldset
      ref={area}
      aria-label={title}
      data-testid="multiSelectPanel"
      className="tvx-choice-list"
      style={{ maxHeight: (ROWS_IN_VIEW - 0.5) * ROW_HEIGHT }}
      {...{ onClick, onKeyDown }}
    >
      <div style={{ height: choices.length * ROW_HEIGHT }}>
        {drawn.map((place) => {
          const choice = choices[place] as Choice;
          return (
            <label
              key={String(choice.value)}
              htmlFor={`${name}-${place}`}
              data-testid="optionRow"
              title={choice.label}
              className="tvx-select-row"
              style={{ transform: `translateY(${place * ROW_HEIGHT}px)` }}
            >
              <Control
                id={`${name}-${place}`}
                name={name}
                aria-posinset={place + 1}
                aria-setsize={choices.length}
                tabIndex={place === active ? 0 : -1}
                checked={isChosen(choice)}
                onChange={() => onChoose(choice)}
                onFocus={() => setActive(place)}
              />
              <span className="tvx-text-ellipsis">{choice.label}</span>
            </label>
          );
        })}
      </div>
    </fieldset>
  );
}

/**
 * Finds the row that a key leads to, or undefined when the key is not for moving.
 */
function nextPlace(
  { key, timeStamp }: KeyboardEvent,
  place: number,
  choices: readonly Choice[],
): number | undefined {
  const { length } = choices;
  // Both arrows wrap around: of 5 rows, down from 4 gives 5 % 5 = 0, and up from 0 gives 4 % 5 =
  // 4.
  if (key === 'ArrowDown') return (place + 1) % length;
  if (key === 'ArrowUp') return (place - 1 + length) % length;
  if (key === 'Home') return 0;
  if (key === 'End') return length - 1;
  // Named keys such as Tab are longer than one character. Space is left to the focused control,
  // which it ticks.
  if (key.length > 1 || key === ' ') return undefined;
  const names = choices.map(({ label }) => label);
  return findByLetter(names, place, key, timeStamp);
}
