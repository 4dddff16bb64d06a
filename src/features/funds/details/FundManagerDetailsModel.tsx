import { type ComponentType, Fragment, type ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import type { SvgProps } from 'react-native-svg';
import type { FundManagerInfo } from '#/bank/funds/fundRecord';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { Separator } from '#/components/global/layout/separators';
import { ScrollableSwipeableModal } from '#/components/global/sheets/ScrollableSwipeableModal';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { cardFrame } from '#/components/global/theme/commonStyles';
import { scale } from '#/components/global/theme/scale';
import { spacing } from '#/components/global/theme/spacing';
import { dateFormats } from '#/core/constants';
import { formatDateWithCustomFormat } from '#/core/dates/dates';
import { InstrumentTypeIcon, ManagerEducationIcon, RatingProfileIcon } from '#/icons';
import { ManagerName } from './ManagerName';

const ids = testIds.fundDetailsFlow.fund_detail_scheme_details;

interface FundManagerDetailsModelProps {
  fundData: FundManagerInfo;
  isVisible: boolean;
  onClose: () => void;
}

/** A fund manager's education, experience and other funds. */
export function FundManagerDetailsModel({ fundData, isVisible, onClose }: FundManagerDetailsModelProps) {
  const { t } = useTranslation();
  const { fundManagerEducation, fundManagerExperience, fundHandlingDetails = [] } = fundData;
  return (
    <ScrollableSwipeableModal
      isVisible={isVisible}
      swipeDirection="down"
      isDraggedByTop
      onSwipeComplete={onClose}
      onBackdropPress={onClose}
      handleBackButton={onClose}
      header={
        <Box flexDirection="row" marginBottom="spacing16">
          <ManagerName manager={fundData} />
        </Box>
      }
      footer={
        <Box marginTop="spacing16">
          <Button
            size="large"
            label={t('common.okay')}
            buttonKey={ids.fund_manager_details_okay_btn}
            onPress={onClose}
          />
        </Box>
      }
    >
      {fundManagerEducation && (
        <Information type="EDUCATION" Icon={ManagerEducationIcon} title={t('fund_details.education')}>
          {fundManagerEducation}
        </Information>
      )}
      {fundManagerExperience && (
        <Information type="EXPERIENCE" Icon={RatingProfileIcon} title={t('fund_details.experience')}>
          {fundManagerExperience}
        </Information>
      )}
      <Information type="FUNDS_MANAGED" Icon={InstrumentTypeIcon} title={t('fund_details.funds_managed')}>
        {fundHandlingDetails.map(({ instrumentName, dateFrom }, index) => {
          const date = formatDateWithCustomFormat(dateFrom, dateFormats.MMMYYYY_SPACE);
          return (
            <Fragment key={index}>
              {index > 0 && <Separator />}
              <Text
                variant="text14M"
                color="primaryText"
                {...testID(`${ids.funds_managed_instrument_name}_${index}`)}
              >
                {instrumentName}
              </Text>
              {date !== '' && (
                <Text
                  variant="text12"
                  color="greyText"
                  {...testID(`${ids.funds_managed_from_since}_${index}`)}
                >
                  {t('fund_details.since', { date })}
                </Text>
              )}
            </Fragment>
          );
        })}
      </Information>
    </ScrollableSwipeableModal>
  );
}

interface InformationProps {
  type: 'EDUCATION' | 'EXPERIENCE' | 'FUNDS_MANAGED';
  Icon: ComponentType<SvgProps>;
  title: string;
  children: ReactNode;
}

const Information = ({ type, Icon, title, children }: InformationProps) => (
  <Box style={styles.block}>
    <Box flexDirection="row" alignItems="center" gap={8}>
      <Icon width={scale(24)} height={scale(24)} color={colors.primaryColor} />
      <Text variant="text14SB" color="darkGrayText" {...testID(`${ids.fund_manager_details_title}_${type}`)}>
        {title}
      </Text>
    </Box>
    <Separator />
    {typeof children === 'string' ? (
      <Text variant="text14" color="primaryText" {...testID(`${ids.fund_manager_details_desc}_${type}`)}>
        {children}
      </Text>
    ) : (
      children
    )}
  </Box>
);

const styles = StyleSheet.create({
  block: { ...cardFrame, marginBottom: spacing.spacing12, padding: spacing.spacing14 },
});
