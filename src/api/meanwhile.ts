import type { TextKey } from '@/platform/texts';

/** What a person wants to change is no longer there. */
export class DeletedMeanwhile extends Error {
  override readonly name = 'DeletedMeanwhile';
}

/** It has changed since it was shown, so the person has not seen what the change would undo. */
export class ChangedMeanwhile extends Error {
  override readonly name = 'ChangedMeanwhile';

  constructor(
    message: string,
    readonly text: TextKey = 'KIT.CHANGED_MEANWHILE',
  ) {
    super(message);
  }
}
