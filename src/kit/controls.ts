/** What people press, type in or choose from, as a selector. */
export const CONTROLS = 'a[href], button, input, select, textarea, [tabindex="0"]';

/** Also cells that are pressed as a whole. */
export const PRESSABLE = `${CONTROLS}, [data-press]`;
