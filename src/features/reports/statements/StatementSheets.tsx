import type { ReactNode } from 'react';
import { useTranslation } from 'react-i18next';
import { ActivityIndicator } from 'react-native';
import { Box } from '#/components/global/Box';
import { Button } from '#/components/global/buttons/Button';
import { DualHorizontalButtons } from '#/components/global/buttons/DualButtons';
import { Message } from '#/components/global/notices/Message';
import { BottomModalWithSingleButton } from '#/components/global/sheets/BottomModal';
import { SwipeableModal } from '#/components/global/sheets/SwipeableModal';
import { useLastOpened } from '#/components/global/sheets/useLastOpened';
import { testIds } from '#/components/global/testIds';
import { colors } from '#/components/global/theme/colors';
import { scale } from '#/components/global/theme/scale';
import { type TextKey, useTranslateIfKey } from '#/core/i18n/i18n';
import { CutOffTimeIcon, NoDataIcon, RequestErrorIcon, SuccessTickIcon } from '#/icons';

const { SuccessfullModal: ids, ErrorModal: errorIds } = testIds.reportsFlow;

export type StatementStatus = 'waiting' | 'longer' | 'ready' | 'noData';

const CONTENT: Record<StatementStatus, { picture: ReactNode; title: TextKey; description: TextKey }> = {
  waiting: {
    picture: <ActivityIndicator aria-hidden size={scale(64)} color={colors.primaryColor} />,
    title: 'reports.download_in_progress',
    description: 'reports.statement_downloading_duration',
  },
  longer: {
    picture: <CutOffTimeIcon />,
    title: 'reports.download_will_take_time',
    description: 'reports.statement_downloading_take_time',
  },
  ready: {
    picture: <SuccessTickIcon />,
    title: 'reports.successfull_downloaded',
    description: 'reports.statement_downloaded_duration',
  },
  noData: {
    picture: <NoDataIcon />,
    title: 'reports.no_data_title',
    description: 'reports.no_data_from_mf_central',
  },
};

interface MFCentralDownloadSuccessModalProps {
  /** Undefined while the sheet is closed. */
  status?: StatementStatus;
  /** The name of the statement's period. */
  period?: string;
  onView?: () => void;
  /** The statement is about to open. */
  isOpening?: boolean;
  onClose: () => void;
}

/** The status of a statement. Only its own buttons close it. While the customer waits, there are none. */
export function MFCentralDownloadSuccessModal({
  status,
  period,
  onView,
  isOpening,
  onClose,
}: MFCentralDownloadSuccessModalProps) {
  const { t } = useTranslation();
  const shown = useLastOpened(status ?? null).open ?? 'waiting';
  const statementDuration = useLastOpened(period ?? null).open ?? '';
  const { picture, title, description } = CONTENT[shown];
  return (
    <SwipeableModal
      isVisible={Boolean(status)}
      swipeDirection={null}
      isVisibileModalOverlyTitle
      backdropColor={colors.blurBlackOpacity}
      backdropOpacity={0.5}
    >
      <Box gap={scale(24)}>
        <Message
          picture={picture}
          title={t(title)}
          titleKey={ids.statement_downloaded_new_modal_title}
          text={t(description, { statementDuration })}
          textKey={ids.statement_downloaded_new_modal_desc}
        />
        {shown === 'ready' && (
          <DualHorizontalButtons
            leftButtonLabel={t('common.close')}
            leftButtonKey={ids.new_modal_close_btn}
            leftButtonDisabled={isOpening}
            onPressLeftButton={onClose}
            rightButtonLabel={t('reports.view_report')}
            rightButtonIsLoading={isOpening}
            rightButtonKey={ids.new_modal_view_report_btn}
            onPressRightButton={onView}
          />
        )}
        {(shown === 'longer' || shown === 'noData') && (
          <Button
            label={t(shown === 'longer' ? 'common.okay' : 'common.close')}
            buttonKey={ids.new_modal_view_report_btn}
            onPress={onClose}
          />
        )}
      </Box>
    </SwipeableModal>
  );
}

interface MFCentralErrorModalProps {
  /** A translation key, or a text. Undefined while the sheet is closed. */
  reason?: string;
  onClose: () => void;
}

export function MFCentralErrorModal({ reason, onClose }: MFCentralErrorModalProps) {
  const { t } = useTranslation();
  const translateIfKey = useTranslateIfKey();
  const shown = useLastOpened(reason ?? null).open ?? '';
  return (
    <BottomModalWithSingleButton
      isVisible={Boolean(reason)}
      headerIcon={<RequestErrorIcon />}
      title={t('reports.error_title')}
      titleKey={errorIds.model_title}
      description={translateIfKey(shown)}
      descriptionKey={errorIds.model_desc}
      buttonKey={errorIds.model_btn}
      onPress={onClose}
      onClose={onClose}
    />
  );
}
