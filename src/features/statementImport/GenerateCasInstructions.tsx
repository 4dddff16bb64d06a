import { useTranslation } from 'react-i18next';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { ClickableText } from '#/components/global/buttons/ClickableText';
import { SwipeableModal } from '#/components/global/sheets/SwipeableModal';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { generate_cas_url } from '#/core/constants';
import { pushOnce } from '#/core/navigation/navigation';
import {
  CamsStepIcon1,
  CamsStepIcon2,
  CamsStepIcon3,
  CamsStepIcon4,
  CamsStepIcon5,
  CamsStepIcon6,
} from '#/icons';
import type { InstructionStep } from './SliderContainer';
import { Steps } from './Steps';

const ids = testIds.casUploadFlow;

interface GenerateCasInstructionsProps {
  isVisible: boolean;
  onClose: () => void;
  /** The customer has a statement already. */
  onUpload: () => void;
}

/** Explains how to get a statement from the registrars. */
export function GenerateCasInstructions({ isVisible, onClose, onUpload }: GenerateCasInstructionsProps) {
  const { t } = useTranslation();
  const openRegistrar = () => {
    pushOnce('web_view', { uri: generate_cas_url });
    onClose();
  };
  const steps: InstructionStep[] = [
    {
      picture: <CamsStepIcon1 />,
      title: 'cas.generate_cas_steps.visit_rta_text',
      link: { text: 'cas.generate_cas_steps.visit_rta_link', open: openRegistrar },
    },
    { picture: <CamsStepIcon2 />, title: 'cas.generate_cas_steps.select_statement_type' },
    { picture: <CamsStepIcon3 />, title: 'cas.generate_cas_steps.select_period_time' },
    { picture: <CamsStepIcon4 />, title: 'cas.generate_cas_steps.select_folio' },
    {
      picture: <CamsStepIcon5 />,
      title: 'cas.generate_cas_steps.enter_info',
      subtitle: 'cas.generate_cas_steps.you_will_need_password',
    },
    { picture: <CamsStepIcon6 />, title: 'cas.generate_cas_steps.statement_delivered' },
  ];
  return (
    <SwipeableModal
      isVisible={isVisible}
      alignItems="flex-start"
      onBackdropPress={onClose}
      onSwipeComplete={onClose}
    >
      <Text variant="text18SB" color="primaryText" {...testID(ids.generate_cas_inst_modal_title)}>
        {t('cas.generate_kfintech_text')}
      </Text>
      <Text variant="text14" color="greyText" marginTop="spacing8">
        {t('cas.cas_description')}
      </Text>
      <Text variant="text16SB" color="primaryText" marginVertical="spacing16">
        {t('cas.cams_definition')}
      </Text>
      <Steps steps={steps} />
      <Box width="100%" marginTop="spacing16" gap={16}>
        <ClickableText variant="text14SB" color="primaryColor" textAlign="center" onPress={onUpload}>
          {t('cas.upload_your_cas')}
        </ClickableText>
        <Button
          label={t('common.okay')}
          onPress={onClose}
          buttonKey={ids.generate_cas_inst_modal_btn_okay_got_it}
        />
      </Box>
    </SwipeableModal>
  );
}
