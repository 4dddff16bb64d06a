import { TouchableOpacity } from 'react-native';
import FontIcon from '#/components/global/FontIcon';
import { colors } from '#/components/global/theme/colors';

interface UpDownChevronIconProps {
  openAccordion: boolean;
  setOpenAccordion: () => void;
  /** What it opens and closes. */
  label: string;
}

export const UpDownChevronIcon = ({ openAccordion, setOpenAccordion, label }: UpDownChevronIconProps) => (
  <TouchableOpacity
    accessibilityRole="button"
    accessibilityLabel={label}
    aria-expanded={openAccordion}
    hitSlop={16}
    onPress={setOpenAccordion}
  >
    <FontIcon name={openAccordion ? 'chevron-up' : 'chevron-down'} type="light" color={colors.primaryColor} />
  </TouchableOpacity>
);
