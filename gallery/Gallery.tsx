/*
 * Draws a menu of the entries and, beside it, their examples. The address's hash is the only
 * state: the menu's links set it, `useSyncExternalStore` reads it again on `hashchange`, and the
 * entries are filtered by it. Each chosen entry passes its examples on to one or two grounds.
 */
import { type ComponentType, useSyncExternalStore } from 'react';
import type { GalleryEntry } from './galleryEntry';
import './Gallery.css';

/** Every component in every state, or the one that the address names. */
export function Gallery({ entries }: { entries: GalleryEntry[] }) {
  const chosen = useSyncExternalStore(onHashChange, readHash);
  // An empty hash shows everything; a name that no entry has leaves the page empty, with the menu
  // still there.
  const shown = entries.filter(({ name }) => !chosen || name === chosen);
  return (
    <div className="gallery">
      <nav className="gallery__menu tvx-night" aria-label="Components">
        <a href={location.pathname} aria-current={!chosen || undefined}>
          Everything
        </a>
        {entries.map(({ name }) => (
          <a
            key={name}
            href={`${location.pathname}#${name}`}
            aria-current={name === chosen || undefined}
          >
            {name}
          </a>
        ))}
      </nav>
      <main>
        {shown.map((entry) => (
          <Entry key={entry.name} {...entry} />
        ))}
      </main>
    </div>
  );
}

/**
 * The two grounds mount the examples separately, so a box ticked on the light one stays empty on
 * the dark one. `isDrawnOnce` keeps only the light one.
 */
function Entry({ name, use, examples, isDrawnOnce }: GalleryEntry) {
  return (
    <section className="gallery__entry" aria-label={name}>
      <header>
        <h2>{name}</h2>
        {use && <p>{use}</p>}
      </header>
      <div className="gallery__grounds">
        <Ground className="tvx-day" examples={examples} />
        {!isDrawnOnce && <Ground className="tvx-night" examples={examples} />}
      </div>
    </section>
  );
}

function Ground({
  className,
  examples,
}: {
  className: string;
  examples: Record<string, ComponentType>;
}) {
  return (
    <div className={`gallery__ground ${className}`}>
      {Object.entries(examples).map(([title, Example]) => (
        <figure key={title}>
          <figcaption>{title}</figcaption>
          <Example />
        </figure>
      ))}
    </div>
  );
}

/**
 * Stands outside the component to stay the same function between renders; a new one would make
 * React subscribe again each time.
 */
function onHashChange(lookAgain: () => void): () => void {
  addEventListener('hashchange', lookAgain);
  return () => removeEventListener('hashchange', lookAgain);
}

function readHash(): string {
  // Browsers write a space in the hash as `%20`, so `#Check%20box` has to become "Check box" to
  // match an entry's name.
  return decodeURIComponent(location.hash.slice(1));
}
