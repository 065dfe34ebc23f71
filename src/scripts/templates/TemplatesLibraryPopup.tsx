/*
 * Shows the library of templates in a modal with a search above it. The search and the preview are
 * both held here and handed down: the search decides which templates the library shows, and the
 * preview opens the one that is clicked. For a search without a match, a placeholder offers to
 * create a script from nothing instead.
 */
import { NoResultPlaceholder } from '@/components/NoResultPlaceholder';
import { Button } from '@/kit/Button';
import { Label } from '@/kit/Label';
import type { OpenedProps } from '@/kit/layers/layerList';
import { Modal } from '@/kit/layers/Modal';
import { ModalContent, ModalFooter, ModalHeader, ModalHeading } from '@/kit/layers/ModalParts';
import { openLayer } from '@/kit/layers/openLayer';
import type { TemplateSummary } from '@/requests/scripts/scriptRecords';
import { CreateScriptPopup } from '../library/CreateScriptPopup';
import { translate } from '../scripts.texts';
import { TemplateSearch } from './TemplateSearch';
import { TemplatesLibrary } from './TemplatesLibrary';
import { useTemplatePreview } from './useTemplatePreview';
import { useTemplateSearch } from './useTemplateSearch';

interface TemplatesLibraryPopupProps extends OpenedProps {
  /**
   * The full list to start from; what is shown of it is up to the search.
   */
  templates: readonly TemplateSummary[];
}

export function TemplatesLibraryPopup({
  templates,
  show,
  onCloseClick,
}: TemplatesLibraryPopupProps) {
  // One object serves three places: the field reports what is typed, shown goes to the library,
  // and unmatched goes to the placeholder.
  const search = useTemplateSearch(templates);
  // Called once here and not in each card, because opening one template has to disable the cards
  // of all others.
  const preview = useTemplatePreview();
  return (
    <Modal
      data-testid="empty-library-popup"
      show={show}
      onCloseClick={() => onCloseClick()}
      title={translate('SCRIPTED_INTEGRATIONS.PRE_CONFIGURED_SCRIPTS_LIBRARY')}
    >
      <ModalHeader flexDirection="column" gap="sm">
        <ModalHeading
          title={translate('SCRIPTED_INTEGRATIONS.SELECT_SCRIPT')}
          subTitle={translate('SCRIPTED_INTEGRATIONS.EXISTING.POPUP_SUBTITLE')}
        />
        <TemplateSearch search={search} />
      </ModalHeader>
      <ModalContent display="block" data-testid="templates-modal">
        <TemplatesLibrary templates={search.shown} preview={preview} />
        <NoResultPlaceholder
          show
          searchText={search.unmatched}
          secondLine={
            <>
              {translate('SCRIPTED_INTEGRATIONS.NO_RESULT')}{' '}
              <Label
                isLink
                data-testid="create-new-script"
                onClick={() => openLayer(CreateScriptPopup, {})}
              >
                {translate('SCRIPTED_INTEGRATIONS.CREATE_NEW_SCRIPT')}
              </Label>
            </>
          }
        />
      </ModalContent>
      <ModalFooter>
        <Button onClick={() => onCloseClick()}>{translate('CANCEL')}</Button>
      </ModalFooter>
    </Modal>
  );
}
