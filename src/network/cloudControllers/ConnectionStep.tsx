import type { ReactNode } from 'react';
import { Form, type FormProps } from '@/kit/form/Form';
import { Modal } from '@/kit/layers/Modal';
import { translate } from './cloudControllers.texts';
import './ConnectionStep.css';

export interface StepProps<Answers> {
  agentId: number;
  show: boolean;
  /** With what was found out the next step opens, with "BACK" the one before. */
  onCloseClick(answers?: Answers | 'BACK'): void;
}

interface ConnectionStepProps
  extends Pick<
    FormProps,
    'submitText' | 'submitTestId' | 'cancelTestId' | 'onSubmit' | 'failed' | 'renews' | 'isReady'
  > {
  show: boolean;
  onCloseClick(answer?: 'BACK'): void;
  title: string;
  subTitle?: string | undefined;
  /** The first one has nothing to go back to. */
  step: number;
  steps: number;
  children: ReactNode;
}

/** One of the steps that connect a site. What it asks of the service closes it, a refusal doesn't. */
export function ConnectionStep({
  show,
  onCloseClick,
  title,
  subTitle,
  step,
  steps,
  children,
  ...form
}: ConnectionStepProps) {
  const isFirst = step === 1;
  return (
    <Modal
      show={show}
      onCloseClick={() => onCloseClick()}
      blockDropdownClick
      heightFitContent
      title={title}
    >
      <Form
        {...form}
        onCancel={() => onCloseClick(isFirst ? undefined : 'BACK')}
        {...(!isFirst && {
          cancelText: translate('BACK'),
        })}
      >
        <p className="tvx-connection-step">
          {translate('DEVICE.EXTEND_MONITORING.DEVICES_EXTERNAL_SERVICES.STEP', { step, steps })}
          {subTitle && ` · ${subTitle}`}
        </p>
        {children}
      </Form>
    </Modal>
  );
}
