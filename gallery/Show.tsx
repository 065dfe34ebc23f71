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

/** What each state of a style rule stands for inside `Show`. */
const substitutes: Record<string, string> = {
  ':hover': ':is([data-show~="hover"] *)',
  ':active': ':is([data-show~="active"] *)',
  ':focus-visible':
    ':is([data-show~="focus-visible"] :is(a, button, input, select, textarea, [tabindex]))',
  ':focus-within': ':is([data-show~="focus-visible"] *)',
};

/** Repeats every style rule for a hovered, pressed or focused control for the insides of `Show`. */
export function repeatStateRules(): void {
  for (const sheet of document.styleSheets) repeatIn(sheet);
}

function repeatIn(rules: CSSStyleSheet): void {
  for (const rule of [...rules.cssRules].reverse()) {
    if (!(rule instanceof CSSStyleRule)) continue;
    const selector = rule.selectorText.replace(
      /:(hover|active|focus-visible|focus-within)/g,
      (state) => substitutes[state] ?? state,
    );
    if (selector === rule.selectorText) continue;
    const place = [...rules.cssRules].indexOf(rule) + 1;
    rules.insertRule(`${selector} { ${rule.style.cssText} }`, place);
  }
}
