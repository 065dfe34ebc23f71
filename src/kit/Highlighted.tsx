import './Highlighted.css';

interface HighlightedProps {
  text: string | null | undefined;
  /** What was searched for; every place where it stands is marked, in any case. */
  search: string;
}

/** Shows why a search has found something. Names from the network stay text. */
export function Highlighted({ text, search }: HighlightedProps) {
  if (!text || search === '') return text;
  // A search takes every kind of blank for a plain one, and an "i" for one with or without its dot.
  const literally = search
    .replace(/[\\^$.*+?()[\]{}|]/g, '\\$&')
    .replaceAll(' ', '\\s')
    .replace(/[iıİ]/gi, '[iıİ]');
  // Split by a group, every second piece is a match.
  return text.split(new RegExp(`(${literally})`, 'gi')).map((piece, place) =>
    place % 2 === 0 ? (
      piece
    ) : (
      // biome-ignore lint/suspicious/noArrayIndexKey: pieces have no other name
      <mark key={place} className="tvx-highlighted-text">
        {piece}
      </mark>
    ),
  );
}
