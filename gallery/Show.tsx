import type { ReactNode } from 'react';

type State = 'hover' | 'active' | 'focus-visible';

/** Draws what is inside as if the pointer or the keyboard were on it. */
export function Show({ state, children }: { state: State; children: ReactNode }) {
  return (
    <span className="gallery-show" data-show={state === 'active' ? 'hover active' : state}>
      {children}
    </span>
  );
}

const controls = ':is(a, button, input, select, textarea, [tabindex])';

/** Repeats every style rule for a hovered, pressed or focused control for the insides of `Show`. */
export function repeatStateRules(): void {
  for (const sheet of document.styleSheets) repeatIn(sheet);
}

function repeatIn(rules: CSSStyleSheet): void {
  for (const rule of [...rules.cssRules].reverse()) {
    if (!(rule instanceof CSSStyleRule)) continue;
    const selector = rule.selectorText.replace(
      /:(hover|active|focus-visible)/g,
      (_, state) => `:is([data-show~="${state}"] ${state === 'focus-visible' ? controls : '*'})`,
    );
    if (selector === rule.selectorText) continue;
    const place = [...rules.cssRules].indexOf(rule) + 1;
    rules.insertRule(`${selector} { ${rule.style.cssText} }`, place);
  }
}
