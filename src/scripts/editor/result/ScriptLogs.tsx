/*
 * Lists the lines of a script's log, each with an icon and a word for its level. The first letter
 * picks both from `LEVELS`, and the rest of the line is shown without that prefix.
 */
import { type IconName, SvgIcon } from '@/kit/SvgIcon';
import { translate } from '../../scripts.texts';

const LEVELS = {
  E: ['alert', 'SCRIPTS.LOG.ERROR'],
  W: ['warning', 'SCRIPTS.LOG.WARNING'],
  D: ['arrow-right', 'SCRIPTS.LOG.DETAIL'],
  I: ['info-2', 'SCRIPTS.LOG.INFO'],
} as const satisfies Record<string, readonly [IconName, string]>;

/** A line begins with the letter of its level: "E: The disk is full". */
const TEXT_BEGINS = 3;

export function ScriptLogs({ scriptLog }: { scriptLog: readonly string[] }) {
  if (scriptLog.length === 0) return <p>{translate('CUSTOM_DRIVERS.NO_LOGS')}</p>;
  return (
    <ol data-testid="script-logs" className="tvx-script-log">
      {scriptLog.map((line, place) => {
        // The cast is wider than the truth, as a line may begin with anything.
        const letter = line.charAt(0) as keyof typeof LEVELS;
        // An unknown letter gives an empty list, so icon, word and class are left out instead of
        // the destructuring failing.
        const [icon, level] = LEVELS[letter] ?? [];
        return (
          // biome-ignore lint/suspicious/noArrayIndexKey: a log never changes
          <li key={place} className={level && `tvx-script-log__line--${letter}`}>
            <span>
              {icon && <SvgIcon iconName={icon} size={1} />}
              {level && translate(level)}
            </span>
            <span>{line.slice(TEXT_BEGINS)}</span>
          </li>
        );
      })}
    </ol>
  );
}
