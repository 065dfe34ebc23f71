/*
 * Previews a template and makes a script of it on request. The facts stay on top, and below them a
 * button switches between the detailed rows and the code, which can only be read. Using the
 * template creates the script, closes the open layers and goes on to choosing devices for it. A
 * refusal because of the name is explained with its reason.
 */
import { Suspense, useState } from 'react';
import { useWrite } from '@/api/useWrite';
import { tellRefusal } from '@/api/write';
import { Button } from '@/kit/Button';
import type { OpenedProps } from '@/kit/layers/layerList';
import { Modal } from '@/kit/layers/Modal';
import { ModalContent, ModalFooter, ModalHeader } from '@/kit/layers/ModalParts';
import { openLayer, openLayers } from '@/kit/layers/openLayer';
import { useLifetime } from '@/platform/lifetime';
import type { ScriptTemplate } from '@/requests/scripts/scriptRecords';
import { AssociateDevicesModal } from '../associations/AssociateDevicesModal';
import { CodeEditor } from '../code';
import { nameRefusal } from '../nameRefusal';
import { scripts } from '../scriptQuestions';
import { translate } from '../scripts.texts';
import { createScript } from '../scriptWrites';
import { TemplateCards } from './TemplateCards';
import { TemplateRows } from './TemplateRows';
import './TemplateModal.css';

interface TemplateModalProps extends OpenedProps {
  template: ScriptTemplate;
}

/** What a ready-made script does and needs, and its code, before somebody takes it. */
export function TemplateModal({ template, show, onCloseClick }: TemplateModalProps) {
  // Tells after the wait for the server whether this window is still there.
  const modal = useLifetime();
  const [isCodeShown, setCodeShown] = useState(false);
  // The button shows that it is busy while this runs.
  const creating = useWrite(
    async () => {
      // Closing the window does not call this off: the script is still created, only the next
      // window does not open.
      const driver = await createScript(driverFrom(template));
      // Whoever has closed it meanwhile is at something else.
      if (modal.aborted) return;
      // Has to come before the next window is opened, or that one would be among those to be
      // closed.
      openLayers.closeOnPage();
      openLayer(AssociateDevicesModal, { driver, fromTemplate: true });
    },
    {
      failed: 'SCRIPTS.NOT_CREATED',
      renews: [scripts],
      // The name comes from the template and cannot be edited here, so a refusal of it gets words
      // of its own.
      explains: (error) => tellRefusedName(error, template.name),
    },
  );
  return (
    <Modal
      data-testid="template-preview-modal"
      show={show}
      onCloseClick={() => onCloseClick()}
      title={`${template.name} ${translate('SCRIPTED_INTEGRATIONS.PRE_CONFIGURED_SCRIPT')}`}
    >
      <ModalHeader className="tvx-template__header">
        {template.logo_url && <img src={template.logo_url} alt="" />}
        <div>
          <b>{template.name}</b>
          <small>
            {translate('SCRIPTS.TEMPLATE.VERSION')}: {template.version}
          </small>
        </div>
        <Button
          data-testid="toggle-code-btn"
          type="option"
          selected={isCodeShown}
          onClick={() => setCodeShown(!isCodeShown)}
        >
          {translate('CODE_PREVIEW')}
        </Button>
      </ModalHeader>
      {/* It scrolls, and the keyboard finds nothing else in it. */}
      <ModalContent tabIndex={0} className="tvx-template__content">
        <TemplateCards template={template} />
        {isCodeShown ? (
          <div className="tvx-card tvx-template__code">
            <Suspense>
              <CodeEditor
                label={translate('CODE_PREVIEW')}
                initialText={template.code}
                isReadOnly
                hasMap
              />
            </Suspense>
          </div>
        ) : (
          <TemplateRows template={template} />
        )}
      </ModalContent>
      <ModalFooter>
        <Button onClick={() => onCloseClick()}>{translate('CLOSE')}</Button>
        <Button variant="positive" loading={creating.isBusy} onClick={() => void creating.run()}>
          {translate('SCRIPTED_INTEGRATIONS.USE_THE_SCRIPT')}
        </Button>
      </ModalFooter>
    </Modal>
  );
}

/**
 * Gives true when it has told the reason itself, and false when the error is not about the name,
 * so that the caller knows whether it still has to be reported.
 */
function tellRefusedName(error: unknown, name: string): boolean {
  const reason = nameRefusal(error, name);
  if (reason === undefined) return false;
  tellRefusal(translate('CUSTOM_DRIVERS.INVALID_DRIVER_NAME'), reason);
  return true;
}

/**
 * Copies from the template what a new script needs and keeps its id as template_id. A period or
 * timeout that is null becomes undefined, a template without requirements needs no credentials,
 * and missing parameters become an empty list. A value of 0 would be kept, since only null and
 * undefined are replaced.
 */
const driverFrom = (template: ScriptTemplate) => ({
  name: template.name,
  description: template.description,
  template_id: template.id,
  code: template.code,
  minimal_sample_period: template.sample_period_s ?? undefined,
  timeout: template.execution_timeout_s ?? undefined,
  credentials_required: template.requirements?.credentials ?? false,
  parameters: template.parameters ?? [],
});
