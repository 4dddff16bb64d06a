import { useTranslation } from 'react-i18next';
import { TouchableOpacity } from 'react-native';
import { HYPHEN_PLACEHOLDER } from '#/core/constants';
import { Box } from '../Box';
import FontIcon from '../pictures/FontIcon';
import { Text } from '../Text';
import { colors } from '../theme/colors';
import { outlinedCard } from '../theme/commonStyles';
import { LabelValue } from './LabelValue';

interface TaxResidencyCardProps {
  country?: string;
  number?: string;
  type?: string;
  /** Pass both or neither. Without them, the card is read-only. */
  onEdit?: () => void;
  onDelete?: () => void;
}

/** A country in which the customer pays tax, and their tax number there. */
export function TaxResidencyCard({ country, number, type, onEdit, onDelete }: TaxResidencyCardProps) {
  const { t } = useTranslation();
  return (
    <Box style={onEdit && outlinedCard} gap={8}>
      <Box flexDirection="row" alignItems="center" gap={16}>
        <Text variant="text14SB" color="primaryText" flex={1}>
          {country || HYPHEN_PLACEHOLDER}
        </Text>
        {onEdit && (
          <>
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityLabel={t('common.delete')}
              hitSlop={12}
              onPress={onDelete}
            >
              <FontIcon name="trash-alt" type="light" size={16} color={colors.primaryColor} />
            </TouchableOpacity>
            <TouchableOpacity
              accessibilityRole="button"
              accessibilityLabel={t('common.edit')}
              hitSlop={12}
              onPress={onEdit}
            >
              <FontIcon name="pencil" type="light" size={16} color={colors.primaryColor} />
            </TouchableOpacity>
          </>
        )}
      </Box>
      <LabelValue
        label={t('auth.tax_identification_number')}
        value={number || HYPHEN_PLACEHOLDER}
        valueVariant="text14"
      />
      <LabelValue
        label={t('auth.type_of_tax_identification_number')}
        value={type || HYPHEN_PLACEHOLDER}
        valueVariant="text14"
      />
    </Box>
  );
}
