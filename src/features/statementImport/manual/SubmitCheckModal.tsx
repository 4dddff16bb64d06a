import { useTranslation } from 'react-i18next';
import { Stepper, type StepStatus } from '#/components/global/bars/Stepper';
import { SwipeableModal } from '#/components/global/sheets/SwipeableModal';
import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { useCountdown } from '#/core/hooks/useCountdown';
import { useOnChange } from '#/core/hooks/useOnChange';
import { useStore } from '#/core/store';
import { CasStatus, useCasRequestStatus } from '../queries';

const ids = testIds.casUploadFlow;

interface RequestCheckProps {
  /** Called once, a moment after the holdings have been imported. */
  onFinish: () => void;
}

interface SubmitCheckModalProps extends RequestCheckProps {
  isVisible: boolean;
  onClose: () => void;
}

/** The progress of a forwarded statement. */
export const SubmitCheckModal = ({ isVisible, onClose, onFinish }: SubmitCheckModalProps) => (
  <SwipeableModal
    isVisible={isVisible}
    alignItems="flex-start"
    onBackdropPress={onClose}
    onSwipeComplete={onClose}
  >
    <RequestCheck onFinish={onFinish} />
  </SwipeableModal>
);

/** The status of the two steps: receiving the statement, and reading it. */
const STAGES: Record<number, [StepStatus, StepStatus]> = {
  [CasStatus.TRIGGERED]: ['CURRENT', 'DEFAULT'],
  [CasStatus.RECEIVED]: ['DONE', 'CURRENT'],
  [CasStatus.PROCESSING]: ['DONE', 'CURRENT'],
  [CasStatus.PROCESSED]: ['DONE', 'DONE'],
  [CasStatus.FAILED]: ['DONE', 'FAILED'],
};

function RequestCheck({ onFinish }: RequestCheckProps) {
  const { t } = useTranslation();
  const userId = useStore(state => state.user?.id);
  const status = useCasRequestStatus(userId, true).casRequestStatus?.status ?? CasStatus.NOT_INITIATED;
  const [fetching, processing] = STAGES[status] ?? ['DEFAULT', 'DEFAULT'];
  return (
    <>
      <Text
        variant="text18SB"
        color="primaryText"
        marginBottom="spacing24"
        {...testID(ids.cas_request_check_checking_your_cas)}
      >
        {t('cas.cas_request_check.checking_your_cas')}
      </Text>
      <Stepper
        steps={[
          { label: t('cas.cas_request_check.fetching_your_cas'), status: fetching },
          { label: t('cas.cas_request_check.processing_cas'), status: processing },
        ]}
      />
      {status === CasStatus.PROCESSED ? (
        <Redirection onFinish={onFinish} />
      ) : (
        <Text variant="text14" color="greyText" textAlign="center" marginVertical="spacing24">
          {t('cas.cas_request_check.usually_takes_message')}
        </Text>
      )}
    </>
  );
}

function Redirection({ onFinish }: RequestCheckProps) {
  const { t } = useTranslation();
  const { left } = useCountdown(3);
  const isOver = left <= 0;
  useOnChange(isOver, () => {
    if (isOver) onFinish();
  });
  return (
    <Text
      variant="text14"
      color="greyText"
      width="100%"
      textAlign="center"
      marginVertical="spacing24"
      {...testID(ids.cas_request_check_checking_redirect_in)}
    >
      {t('cas.cas_request_check.redirect_in', { sec: Math.max(left, 1) })}
    </Text>
  );
}
