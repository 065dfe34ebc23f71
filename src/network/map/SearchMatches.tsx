import { Button } from '@/kit/Button';
import { Label } from '@/kit/Label';
import { translate } from './map.texts';

interface SearchMatchesProps {
  /** All devices that match, with those that the map leaves out. */
  found: ReadonlySet<number>;
  /** How many of them it shows, also in folded groups. */
  count: number;
  showNext: () => void;
}

/** Beside the search: whether there is anything to look for, and a button that leads to it. */
export function SearchMatches({ found, count, showNext }: SearchMatchesProps) {
  if (count > 0) {
    return (
      <Button title={translate('NETWORK_TOPOLOGY.NEXT_MATCH')} onClick={showNext}>
        {translate('NETWORK_TOPOLOGY.MATCHES', { count })}
      </Button>
    );
  }
  const text = found.size > 0 ? 'NETWORK_TOPOLOGY.HIDDEN_MATCH' : 'NETWORK_TOPOLOGY.NO_MATCH';
  return <Label>{translate(text)}</Label>;
}
