import { useRef } from 'react';
import { DropDownButton } from '@/kit/layers/DropDownButton';
import { Group } from '@/kit/multiSelect/Group';
import { RadioItem } from '@/kit/multiSelect/OptionRow';
import { Panel } from '@/kit/multiSelect/Panel';
import { type IconName, SvgIcon } from '@/kit/SvgIcon';
import { isNativeApp } from '@/platform/platformDetector';
import { withinSentence } from '@/platform/withinSentence';

interface Named {
  name: string;
  /** `false` chooses nothing of the kind. */
  property: string | false;
}

/** "Sort by name", "Sort by IP address". */
export const inWords = (title: string, { name, property }: Named): string =>
  property === false ? name : `${title} ${withinSentence(name)}`;

interface ChoiceMenuProps<Choice> {
  title: string;
  icon: IconName;
  choices: readonly Choice[];
  chosen: Choice;
  onChoose: (choice: Choice) => void;
}

/** A button that names what is chosen, with the other choices below it. */
export function ChoiceMenu<Choice extends Named>({
  title,
  icon,
  choices,
  chosen,
  onChoose,
}: ChoiceMenuProps<Choice>) {
  const button = useRef<{ open(): void }>(null);

  function choose(next: Choice): void {
    onChoose(next);
    // In the phone app the choices stand in a popup, which a press inside leaves open.
    if (isNativeApp()) button.current?.open();
  }

  return (
    <DropDownButton
      ref={button}
      width="fit"
      leftIcon={<SvgIcon iconName={icon} size={1} />}
      rightIcon={null}
      buttonPlaceholder={inWords(title, chosen)}
      aria-label={chosen.property === false ? `${title}: ${chosen.name}` : undefined}
      dropdownWidth="240px"
      placement="bottom-end"
      mobilePopupTitle={title}
      forceCloseOnInnerClick
    >
      <Panel
        showFilter={false}
        selectedItems={{ choice: { choice: chosen.name } }}
        onChange={({ choice }) => {
          const next = choices.find(({ name }) => name === choice?.choice);
          if (next) choose(next);
        }}
      >
        <Group id="choice" title={isNativeApp() ? undefined : title}>
          {choices.map(({ name }) => (
            <RadioItem key={name} name="choice" value={name} label={name} />
          ))}
        </Group>
      </Panel>
    </DropDownButton>
  );
}
