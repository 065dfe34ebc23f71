import { SvgIcon } from '@/kit/SvgIcon';
import type { Told } from './whoIsTold';
import './ToldNames.css';

/** People and channels side by side, each with its sign: what `whoIsTold` gives. */
export function ToldNames({ told }: { told: readonly Told[] }) {
  return (
    <ul className="tvx-told-names">
      {told.map(({ name, icon }) => (
        <li key={`${icon} ${name}`}>
          <SvgIcon iconName={icon} size={1} />
          {name}
        </li>
      ))}
    </ul>
  );
}
