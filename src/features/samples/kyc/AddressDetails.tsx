/*
 * Shows the address form of the KYC journey. The inputs keep their own text and choices, so this
 * component knows just whether the sheet with the location is open. Continue doesn't navigate: it
 * opens that sheet over the form.
 */
import { useState } from 'react';
import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { CustomSeprator } from '#/components/global/layout/separators';
import { ListRow } from '#/components/global/lists/ListRow';
import FontIcon from '#/components/global/pictures/FontIcon';
import { colors } from '#/components/global/theme/colors';
import { Heading } from '../Heading';
import { DropDownControl } from './DropDownControl';
import { KycScreen } from './KycScreen';
import { OptionGroup } from './OptionGroup';
import { OwnTextField } from './OwnTextField';
import { YourLocationModal } from './YourLocationModal';

/**
 * The ids start at 1 because `OptionGroup` uses 0 for "nothing selected". An option with the id 0
 * would look selected from the start.
 */
const ADDRESS_TYPES = [
  { label: 'Permanent', id: 1 },
  { label: 'Current', id: 2 },
];

export function AddressDetails() {
  const { t } = useTranslation();
  // Continue sets it, and the sheet's `onClose` clears it. The form stays mounted beneath the
  // sheet, so what was typed is still there after closing.
  const [isLocationShown, setIsLocationShown] = useState(false);
  return (
    <KycScreen
      footer={<Button size="large" label={t('common.continue')} onPress={() => setIsLocationShown(true)} />}
    >
      <Box>
        <Heading title={t('kyc.address_details')} />
        <ListRow
          icon={<FontIcon name="location-crosshairs" size={20} color={colors.primaryColor} />}
          title={t('kyc.use_your_current_location')}
          subTitle={t('kyc.jipmer_campus')}
          end={<FontIcon name="angle-right" size={18} color={colors.greyText} />}
          showSeparator={false}
        />
        <CustomSeprator marginVertical="spacing0" />
      </Box>
      <OwnTextField label="Address (House No, Building, Street, Area)" />
      <OwnTextField label="Locality / Town" />
      <OwnTextField label="Pincode" />
      <DropDownControl label="District" />
      <DropDownControl label="State" />
      <OptionGroup caption={t('kyc.address_type')} options={ADDRESS_TYPES} />
      <YourLocationModal isVisible={isLocationShown} onClose={() => setIsLocationShown(false)} />
    </KycScreen>
  );
}
