import { computeIPBlocksProp } from '@/platform/addressHalves';

/** The end of a dotted address stands out: it is what tells one from another. Others stay whole. */
export function Address({ address }: { address: string | null | undefined }) {
  const halves = computeIPBlocksProp(address);
  if (halves === '-') return halves;
  if (!halves.last_2) return address;
  return (
    <>
      {halves.first_2}.<b>{halves.last_2}</b>
    </>
  );
}
