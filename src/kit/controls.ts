/** What people press, type in or choose from, as a selector. */
export const CONTROLS = 'a[href], button, input, select, textarea, [tabindex="0"]';
