import { useTranslation } from 'react-i18next';
import { CloudIcon } from '#/icons';
import { Box } from '../Box';
import { Button } from '../buttons/Button';
import { Text } from '../Text';
import testID from '../testID';
import { testIds } from '../testIds';

interface FileUploadSectionProps {
  header: string;
  subText: string;
  onChooseFile: () => void;
}

const keys = testIds.casUploadFlow;

/** Asks the customer to choose a file. */
export function FileUploadSection({ header, subText, onChooseFile }: FileUploadSectionProps) {
  const { t } = useTranslation();
  return (
    <Box width="100%" gap={24}>
      <Box alignItems="center">
        <CloudIcon />
        <Text
          variant="text16Bold"
          color="primaryText"
          textAlign="center"
          marginTop="spacing20"
          {...testID(keys.cas_upload_modal_title)}
        >
          {header}
        </Text>
        <Text
          variant="text12M"
          color="greyText"
          textAlign="center"
          marginTop="spacing10"
          {...testID(keys.cas_upload_modal_desc)}
        >
          {subText}
        </Text>
      </Box>
      <Button
        label={t('common.choose_file')}
        onPress={onChooseFile}
        buttonKey={keys.cas_upload_modal_choose_file_btn}
      />
    </Box>
  );
}
