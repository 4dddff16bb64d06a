import { CollapsibleHeading } from '#/components/global/buttons/CollapsibleHeading';

interface UpDownChevronIconProps {
  openAccordion: boolean;
  setOpenAccordion: () => void;
  /** What it opens and closes. */
  label: string;
}

export const UpDownChevronIcon = ({ openAccordion, setOpenAccordion, label }: UpDownChevronIconProps) => (
  <CollapsibleHeading isOpen={openAccordion} accessibilityLabel={label} onPress={setOpenAccordion} />
);
