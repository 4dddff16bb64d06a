import { useState } from 'react';
import { getIcons } from '../icons';
import { BottomSheetOptions } from '../sheets/BottomSheetOptions';
import { HorizontalChipsFilter } from './HorizontalChipsFilter';

export interface Choice {
  /** The title of the sheet with the options. */
  title: string;
  /** Without options there is no chip. */
  options: { key: string; extraText?: string }[];
  index: number;
  onSelect: (index: number) => void;
}

/** Chips that show the current choices. Pressing one opens its options. */
export function ChoiceChips(props: { choices: Choice[] }) {
  const choices = props.choices.filter(({ options }) => options.length > 0);
  const { ArrowDown } = getIcons();
  const [open, setOpen] = useState<number>();
  const { title, options, index, onSelect } = choices[open ?? 0] ?? {};
  return (
    <>
      <HorizontalChipsFilter
        filterOptions={choices.map(choice => ({ ...choice, SVGIcon: ArrowDown }))}
        labelOf={choice => choice.options[choice.index]?.key}
        onPress={setOpen}
      />
      <BottomSheetOptions
        useKeyAsIs
        title={title}
        options={options}
        activeIndex={index}
        visible={open !== undefined}
        dismiss={() => setOpen(undefined)}
        onSelect={onSelect}
      />
    </>
  );
}
