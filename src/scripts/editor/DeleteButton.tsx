import { useState } from 'react';
import { Button } from '@/kit/Button';
import { SvgIcon } from '@/kit/SvgIcon';

interface DeleteButtonProps {
  /** Asks first. Resolves with whether it is gone. */
  onDelete: () => Promise<boolean>;
  onGone: () => void;
  children: string;
  'data-testid'?: string;
}

/** In the popup of what it deletes, which stays open until that is gone. */
export function DeleteButton({ onDelete, onGone, children, ...props }: DeleteButtonProps) {
  const [isBusy, setBusy] = useState(false);
  async function remove() {
    setBusy(true);
    const isGone = await onDelete();
    setBusy(false);
    if (isGone) onGone();
  }
  return (
    <Button
      {...props}
      variant="negative"
      loading={isBusy}
      leftIcon={<SvgIcon iconName="delete" size={2} />}
      onClick={() => void remove()}
    >
      {children}
    </Button>
  );
}
