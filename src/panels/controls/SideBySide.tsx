import { classNames } from '@/kit/htmlEnhancer';
import './SideBySide.css';

export interface ComparedLine {
  label: string;
  /** The values in the order of the columns. */
  values: readonly { text: string; hint?: string | undefined; state?: 'fine' | 'down' }[];
}

interface SideBySideProps {
  columns: readonly string[];
  lines: readonly ComparedLine[];
}

/** The parts of a device in columns, so that the odd one out shows at once. */
export const SideBySide = ({ columns, lines }: SideBySideProps) => (
  <div className="tvx-side-by-side">
    <table>
      <thead>
        <tr>
          <td />
          {columns.map((column) => (
            <th key={column} scope="col">
              {column}
            </th>
          ))}
        </tr>
      </thead>
      <tbody>
        {lines.map(({ label, values }) => (
          <tr key={label}>
            <th scope="row">{label}</th>
            {values.map(({ text, hint, state }, index) => (
              <td key={columns[index]} className={classNames(state && `tvx-is-${state}`)}>
                {text} {hint && <small>{hint}</small>}
              </td>
            ))}
          </tr>
        ))}
      </tbody>
    </table>
  </div>
);
