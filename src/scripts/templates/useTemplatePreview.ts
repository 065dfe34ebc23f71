/*
 * Fetches a ready-made script by its id and shows it in a modal layer. `openingId` is set from the
 * click until the write has ended; it turns away further calls of `open` and tells the caller
 * which one is on its way.
 */
import '../scripts.texts';
import { useState } from 'react';
import { write } from '@/api/write';
import { openLayer } from '@/kit/layers/openLayer';
import { useLifetime } from '@/platform/lifetime';
import { fetchTemplateDetails } from '@/requests/scripts/driverRequests';
import { TemplateModal } from './TemplateModal';

/** One ready-made script opens at a time: the others wait until it is there. */
export function useTemplatePreview() {
  const screen = useLifetime();
  const [openingId, setOpeningId] = useState<number>();

  async function open(id: number): Promise<void> {
    if (openingId !== undefined) return;
    setOpeningId(id);
    await write(
      async () => {
        const { data: template } = await fetchTemplateDetails(id);
        // The answer may come after people have left the screen; the modal would then open over
        // whatever they went to.
        if (!screen.aborted) openLayer(TemplateModal, { template });
      },
      { failed: 'SCRIPTS.TEMPLATE_NOT_OPENED' },
    );
    setOpeningId(undefined);
  }

  return { openingId, open };
}

export type TemplatePreviews = ReturnType<typeof useTemplatePreview>;
