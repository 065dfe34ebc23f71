declare global {
  interface Window {
    isTarvexDeveloper?: boolean;
    overriddenPresentationRules?: object;
  }
}

/** Developers try out what an account with other rules would see, from the browser's console. */
export function withOverriddenRules<Rules extends object>(rules: Rules): Rules {
  return window.isTarvexDeveloper ? { ...rules, ...window.overriddenPresentationRules } : rules;
}
