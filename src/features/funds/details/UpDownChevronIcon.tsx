import { FoldingHeading } from '#/components/global/buttons/FoldingHeading';

interface UpDownChevronIconProps {
  openAccordion: boolean;
  setOpenAccordion: () => void;
  /** What it opens and closes. */
  label: string;
}

export const UpDownChevronIcon = ({ openAccordion, setOpenAccordion, label }: UpDownChevronIconProps) => (
  <FoldingHeading isOpen={openAccordion} accessibilityLabel={label} onPress={setOpenAccordion} />
);
