import { useIsFocused } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { useTranslation } from 'react-i18next';
import { BottomModalWithDualButton } from '#/components/global/sheets/BottomModal';
import { testIds } from '#/components/global/testIds';
import { after } from '#/core/clock';
import { GLOBAL_TIMEOUT } from '#/core/constants';
import { useStore } from '#/core/store';

const ids = testIds.dashboardFlow;

/** Reminds customers that their account isn't open yet, once per start of the app. */
export function ResumeSheet({ onResume }: { onResume: () => void }) {
  const { t } = useTranslation();
  const isFocused = useIsFocused();
  const hasBeenShown = useStore(state => state.isVisibleResumeOnboarding);
  const [isOpen, setIsOpen] = useState(false);
  useEffect(() => {
    if (!isFocused || hasBeenShown) return;
    return after(GLOBAL_TIMEOUT, () => {
      setIsOpen(true);
      useStore.getState().setVisibleResumeOnboarding(true);
    });
  }, [isFocused, hasBeenShown]);
  const close = () => setIsOpen(false);
  return (
    <BottomModalWithDualButton
      isVisible={isOpen}
      onClose={close}
      title={t('dashboard.resume_onboarding_title')}
      description={t('dashboard.resume_onboarding_description')}
      leftButtonLabel={t('dashboard.do_it_later')}
      leftButtonKey={ids.dashboard_resume_onboarding_modal_do_it_later_btn}
      onPressLeftButton={close}
      rightButtonLabel={t('dashboard.resume_onboarding')}
      rightButtonKey={ids.dashboard_resume_onboarding_modal_resume_onboarding_btn}
      onPressRightButton={() => {
        close();
        onResume();
      }}
    />
  );
}
