/*
 * Draws one titled list of offers for the import popup. It keeps no state: the ticks come from the
 * parent, and each change goes back through onTick with the id and the new state of the box.
 */
import { useId } from 'react';
import { Checkbox } from '@/kit/Checkbox';
import { classNames } from '@/kit/htmlEnhancer';
import { EMPTY_VALUE } from '../bulk/columnValue';
import { isPossible, type Offer } from './offer';
import './OfferList.css';

interface OfferListProps {
  title: string;
  offers: readonly Offer[];
  /** The ids of the ticked offers. */
  ticked: readonly string[];
  onTick: (id: string, isTicked: boolean) => void;
}

/** What can be taken over, with a tick before each; what the devices can't take is grey. */
export function OfferList({ title, offers, ticked, onTick }: OfferListProps) {
  // Links the section to its heading by an id of its own, as the popup shows this list twice.
  const titleId = useId();
  return (
    <section className="tvx-offers" aria-labelledby={titleId}>
      <h4 id={titleId}>{title}</h4>
      <ul>
        {offers.map((offer) => {
          const { id, label, value, problem, isOnlyShown } = offer;
          // An offer that can't be taken shows no tick, even if its id is among the ticked ones.
          const canTake = isPossible(offer);
          // A line that is only shown has no checkbox, so a label would have nothing to belong to.
          // In the other lines the label makes the whole text clickable.
          const Line = isOnlyShown ? 'div' : 'label';
          return (
            <li key={id}>
              <Line className={classNames(!canTake && 'tvx-offers__impossible')}>
                {!isOnlyShown && (
                  <Checkbox
                    checked={canTake && ticked.includes(id)}
                    disabled={!canTake}
                    onChange={({ target }) => onTick(id, target.checked)}
                  />
                )}
                <span>{label}</span>
                <span>
                  {value || EMPTY_VALUE.label}
                  {problem && <small>{problem}</small>}
                </span>
              </Line>
            </li>
          );
        })}
      </ul>
    </section>
  );
}
