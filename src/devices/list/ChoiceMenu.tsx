import { DropDownButton } from '@/kit/layers/DropDownButton';
import { Group } from '@/kit/multiSelect/Group';
import { RadioItem } from '@/kit/multiSelect/OptionRow';
import { Panel } from '@/kit/multiSelect/Panel';
import { type IconName, SvgIcon } from '@/kit/SvgIcon';

interface ChoiceMenuProps<Choice> {
  title: string;
  icon: IconName;
  /** What the button says; the name of the choice unless given. */
  text?: string;
  choices: readonly Choice[];
  chosen: Choice;
  onChoose: (choice: Choice) => void;
}

/** A button that names what is chosen, with the other choices below it. */
export function ChoiceMenu<Choice extends { name: string }>({
  title,
  icon,
  text,
  choices,
  chosen,
  onChoose,
}: ChoiceMenuProps<Choice>) {
  return (
    <DropDownButton
      width="fit"
      leftIcon={<SvgIcon iconName={icon} size={1} />}
      rightIcon={null}
      buttonPlaceholder={text ?? chosen.name}
      title={title}
      aria-label={`${title}: ${chosen.name}`}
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
          if (next) onChoose(next);
        }}
      >
        <Group id="choice" title={title}>
          {choices.map(({ name }) => (
            <RadioItem key={name} name="choice" value={name} label={name} />
          ))}
        </Group>
      </Panel>
    </DropDownButton>
  );
}
