import { useTranslation } from 'react-i18next';
import { StyleSheet } from 'react-native';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { ScrollableSwipeableModal } from '#/components/global/sheets/ScrollableSwipeableModal';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { support_email_id } from '#/core/constants';
import { openExternalUrl } from '#/core/navigation/openLink';
import { RequestMissingIcon } from '#/icons';
import type { MissingRegistrarDetails } from './identityResult';

const ids = testIds.casUploadFlow;

interface RegistrarSheetProps {
  missing?: MissingRegistrarDetails;
  onExplore: () => void;
}

const writeToUs = () => openExternalUrl(`mailto:${support_email_id}`);

/** Lists the customer's details that the funds' registrar is missing. They have to bring them to a branch. */
export function RegistrarSheet({ missing, onExplore }: RegistrarSheetProps) {
  const { t } = useTranslation();
  const { heading, subHeading, missingFieldsDetails: list = [] } = missing ?? {};
  return (
    <ScrollableSwipeableModal
      isVisible={Boolean(missing)}
      swipeDirection={null}
      bounces={false}
      footer={
        <Box gap={12} paddingTop="spacing12" borderTopWidth={1} borderColor="borderColor">
          <Text variant="text12" color="greyText" {...testID(ids.mfrta_error_popup_button_message_text)}>
            {t(
              list.length
                ? 'mfrta_errors_popup.feel_free_to_explore_the_app_msg_for_multiple'
                : 'mfrta_errors_popup.feel_free_to_explore_the_app_msg_for_single',
            )}
          </Text>
          <Button
            label={t('common.explore_app')}
            onPress={onExplore}
            buttonKey={ids.mfrta_error_popup_button}
          />
        </Box>
      }
    >
      <Box alignItems="center" marginBottom="spacing16">
        <RequestMissingIcon />
      </Box>
      <Text
        accessibilityRole="header"
        variant="text18SB"
        color="primaryText"
        {...testID(ids.mfrta_error_popup_heading)}
      >
        {heading || t('mfrta_errors_popup.visit_nearest_veltra_bank_branch_msg')}
      </Text>
      <Text
        variant="text14"
        color="greyText"
        marginTop="spacing8"
        marginBottom="spacing12"
        {...testID(ids.mfrta_error_popup_subheading)}
      >
        {subHeading || t('mfrta_errors_popup.as_per_bank_recoreds_we_couldnot_find_the_listed_information')}
      </Text>
      {list.map(({ errorMsg }, index) => (
        <Text
          key={errorMsg}
          variant="text14M"
          color="primaryText"
          marginBottom="spacing8"
          {...testID(`${ids.mfrta_error_popup_missing_list_text}${index}`)}
        >
          {index + 1}. {errorMsg}
        </Text>
      ))}
      <Box
        backgroundColor="balanceBlueBox"
        borderRadius="radius8"
        padding="spacing12"
        marginVertical="spacing16"
      >
        <Text variant="text12" color="primaryText" {...testID(ids.mfrta_error_popup_assistance_text)}>
          {t('mfrta_errors_popup.please_mail_us_at')}{' '}
          <Text
            variant="text12SB"
            color="primaryColor"
            onPress={writeToUs}
            style={styles.link}
            {...testID(ids.mfrta_error_popup_assitance_mail_text)}
          >
            {support_email_id}
          </Text>{' '}
          {t('mfrta_errors_popup.for_any_assistance')}
        </Text>
      </Box>
    </ScrollableSwipeableModal>
  );
}

const styles = StyleSheet.create({ link: { textDecorationLine: 'underline' } });
