import { use } from 'react';
import { Button } from '@/kit/Button';
import { SvgIcon } from '@/kit/SvgIcon';
import { translate } from './outcome.texts';
import { OutcomeContext } from './outcomeContext';
import './OutcomeCard.css';

/** How many were changed, and each one that was refused, with its site and the reason. */
export function OutcomeCard() {
  const { told, close } = use(OutcomeContext);
  if (!told) return null;
  const { outcome, done, refused, what } = told;
  const count = outcome.failed.length;
  const title =
    outcome.done.length > 0
      ? translate('OUTCOME.PARTLY', {
          done: translate(done, { count: outcome.done.length }),
          refused: count,
        })
      : translate(refused, { count });
  return (
    <section role="alert" aria-label={title} className="tvx-outcome">
      <header>
        <SvgIcon iconName="alert" size={2} />
        <h3>{title}</h3>
        {what && <small>{what}</small>}
        <Button onClick={close}>{translate('OK_GOT_IT')}</Button>
      </header>
      {/* A list that scrolls is reached by keyboard too. */}
      <ul tabIndex={count > 5 ? 0 : undefined}>
        {outcome.failed.map(({ name, site, reason }, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: names repeat, and the list never changes
          <li key={index}>
            <b>{name}</b>
            {site && <span className="tvx-outcome__site">{site}</span>}
            <span>{reason}</span>
          </li>
        ))}
      </ul>
    </section>
  );
}
