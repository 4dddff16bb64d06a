import FontIcon from '#/components/global/pictures/FontIcon';
import { colors } from '#/components/global/theme/colors';

export const HelpIcon = () => (
  <FontIcon name="question-circle" type="light" size={20} color={colors.primaryColor} />
);
