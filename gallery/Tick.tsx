import { useState } from 'react';
import { Box } from '@/kit/Box';
import { Checkbox } from '@/kit/Checkbox';

/** A check box that works, with its text. */
export function Tick({ children }: { children: string }) {
  const [isOn, setOn] = useState(false);
  return (
    <Box Component="label" center="vertically" gap="sm">
      <Checkbox checked={isOn} onChange={() => setOn(!isOn)} />
      {children}
    </Box>
  );
}
