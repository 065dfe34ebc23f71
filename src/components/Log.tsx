import { SvgIcon } from '@/kit/SvgIcon';
import './Log.css';

interface LogProps {
  /** The line that opens it. */
  showLogMessage: string;
  /** Its lines stand apart by "<br/>"; any other markup is text. */
  text: string;
}

/** Details that most people skip, such as the rows of a file that were refused. */
export function Log({ showLogMessage, text }: LogProps) {
  return (
    <details className="tvx-log">
      <summary>
        {showLogMessage}
        <SvgIcon iconName="arrow-down" size={2} />
      </summary>
      <pre>{text.replaceAll('<br/>', '\n')}</pre>
    </details>
  );
}
