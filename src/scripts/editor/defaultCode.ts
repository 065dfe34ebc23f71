interface Procedure {
  name: string;
  label: string;
  documentation: string;
}

/** What people type must neither end the comment nor begin another tag. */
const inComment = (text: string) =>
  text
    .replace(/\s+/g, ' ')
    .replaceAll('*/', '* /')
    .replace(/(^|\s)@/g, '$1')
    .trim();

/** An empty function that can be called from outside; the comment says how people see it. */
export const procedure = ({ name, label, documentation }: Procedure): string => `/**
 * @remote_procedure
 * @label ${inComment(label)}
 * @documentation ${inComment(documentation)}
 */
function ${name}() {
}
`;

/** Stands in the editor until somebody has written something. */
export const DEFAULT_CODE = [
  procedure({
    name: 'validate',
    label: 'Check the device',
    documentation: 'Can it be added to the device, with this user name and password?',
  }),
  procedure({
    name: 'get_status',
    label: 'Read the device',
    documentation: 'Reads the values of the device.',
  }),
].join('\n');

const MOST_ACTIONS = 29;
export const isFullOfActions = (count: number): boolean => count >= MOST_ACTIONS;

/** Every script has `validate` and `get_status`; whatever else can be called is an action. */
export const isAction = ({ name }: { name: string }): boolean =>
  name !== 'validate' && name !== 'get_status';

/** The first free name from the number of actions on. */
export function nextActionName(functions: readonly { name: string }[]): string {
  const taken = new Set(functions.map(({ name }) => name));
  let number = functions.filter(isAction).length + 1;
  while (taken.has(`custom_${number}`)) number++;
  return `custom_${number}`;
}
