/*
 * Draws the text on a canvas and lays a frame over it for the part in view. Scrolling or resizing
 * the editor updates the frame, as fractions of the full height. A press only sets the editor's
 * scroll position; the scroll event that follows moves the frame.
 */
import type { EditorView } from '@codemirror/view';
import { type MouseEvent, useEffect, useRef, useState } from 'react';

/**
 * One pixel for each character, so longer lines are cut off.
 */
const WIDTH = 90;
const LINE = 3;

/** The whole text in small, with the part that is in view. A press leads to its place. */
export function CodeMap({ editor }: { editor: EditorView }) {
  const canvas = useRef<HTMLCanvasElement>(null);
  const [view, setView] = useState({ top: 0, size: 1 });
  const lines = editor.state.doc.lines;

  useEffect(() => {
    const { scrollDOM, state } = editor;
    if (canvas.current) draw(canvas.current, state.doc.toString());
    const follow = () => {
      const { scrollTop, scrollHeight, clientHeight } = scrollDOM;
      setView({ top: scrollTop / scrollHeight, size: clientHeight / scrollHeight });
    };
    follow();
    // A new size changes the visible share without any scroll event.
    const resized = new ResizeObserver(follow);
    resized.observe(scrollDOM);
    scrollDOM.addEventListener('scroll', follow);
    return () => {
      resized.disconnect();
      scrollDOM.removeEventListener('scroll', follow);
    };
  }, [editor]);

  function lead({ clientY, currentTarget }: MouseEvent) {
    const { top, height } = currentTarget.getBoundingClientRect();
    const { scrollDOM } = editor;
    // In a map 120 high, a press at 60 in a text of 1200 gives 600. With 300 in view it scrolls to
    // 450, which centres the place.
    const place = ((clientY - top) / height) * scrollDOM.scrollHeight;
    scrollDOM.scrollTop = place - scrollDOM.clientHeight / 2;
  }

  return (
    // Whoever works by keyboard scrolls the text itself.
    <div className="tvx-code-editor__map" aria-hidden="true" onClick={lead}>
      <canvas ref={canvas} width={WIDTH} height={lines * LINE} />
      <span style={{ top: `${view.top * 100}%`, height: `${Math.min(1, view.size) * 100}%` }} />
    </div>
  );
}

/** Each word is a bar. */
function draw(canvas: HTMLCanvasElement, text: string): void {
  const pen = canvas.getContext('2d');
  if (!pen) return;
  // A canvas can't resolve `var()`, so the value is read from the computed style.
  pen.fillStyle = `rgb(${getComputedStyle(canvas).getPropertyValue('--ink-soft')})`;
  for (const [row, line] of text.split('\n').entries()) {
    for (const { 0: word, index } of line.matchAll(/\S+/g)) {
      pen.fillRect(index, row * LINE, word.length, LINE - 1);
    }
  }
}
