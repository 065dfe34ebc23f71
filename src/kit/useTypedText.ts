import { useMemo, useRef, useState } from 'react';
import { latestLifetime, runAfter, useLifetime } from '@/platform/lifetime';

interface TypedTextOptions {
  /** Another one takes the place of what was typed. */
  value: string | null | undefined;
  /** Receives the text once typing pauses. */
  onChange: ((text: string) => void) | undefined;
  /** Milliseconds; without any each letter is told at once. */
  pause: number;
  /** The shortest text that is told; an emptied field always is. */
  minimumChars?: number;
}

/** The text of a field that shows each letter at once, and tells it once typing pauses. */
export function useTypedText({ value, onChange, pause, minimumChars = 0 }: TypedTextOptions) {
  const [text, setText] = useState(value ?? '');
  const [lastValue, setLastValue] = useState(value);
  const [reported, setReported] = useState<string>();
  if (value !== lastValue) {
    setLastValue(value);
    setReported(undefined);
    // What was reported may come back late: it must not undo what was typed meanwhile.
    if (value !== reported) setText(value ?? text);
  }

  const latest = useRef({ onChange, text });
  latest.current = { onChange, text };
  const lifetime = useLifetime();
  const restartPause = useMemo(() => latestLifetime(lifetime), [lifetime]);

  function type(typed: string) {
    setText(typed);
    const current = restartPause();
    if (typed !== '' && typed.length < minimumChars) return;
    const report = () => {
      setReported(typed);
      latest.current.onChange?.(typed);
    };
    if (pause === 0) return report();
    // The owner may have put another text in its place since.
    runAfter(pause, () => latest.current.text === typed && report(), current);
  }
  return [text, type] as const;
}
