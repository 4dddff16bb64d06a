import { useRef, useState } from 'react';
import { useTranslation } from 'react-i18next';
import type { MissingStep, WayOn } from '#/bank/guest/types';
import { Box } from '#/components/global/Box';
import { useBackButton } from '#/components/global/bars/useBackButton';
import { PageLoader } from '#/components/global/notices/PageLoader';
import { goHome, useNavigationType, useOnNavigationFocus } from '#/core/navigation';
import { PopupModalForError } from './PopupModalForError';
import { resumeChoices } from './resumeChoices';

/** Passed through after a sign-in, while what a guest chose is carried into their account. */
export function PreLoginData() {
  const { t } = useTranslation();
  const navigation = useNavigationType();
  const isResuming = useRef(false);
  const lastStep = useRef<MissingStep>(undefined);
  const [waysAfterNotice, setWaysAfterNotice] = useState<WayOn[]>();

  const resume = async () => {
    if (isResuming.current) return;
    isResuming.current = true;
    const ways = await resumeChoices();
    isResuming.current = false;
    if (!navigation.isFocused()) return;

    const step = ways.find(way => way.step)?.step;
    const hasTurnedBack = step && step === lastStep.current;
    lastStep.current = hasTurnedBack ? undefined : step;
    if (!ways.length || hasTurnedBack) return goHome();
    if (ways.some(way => way.isAlreadyInCart)) return setWaysAfterNotice(ways);
    for (const { open } of ways) open();
  };
  // Back from a step, it goes on; back from where it led, nothing is left and the tabs open.
  useOnNavigationFocus(() => {
    resume();
  });
  useBackButton(() => {
    goHome();
    return true;
  });

  if (!waysAfterNotice) return <PageLoader cartLoading />;
  return (
    <Box flex={1} backgroundColor="mainBackground">
      <PopupModalForError
        isVisible
        title={t('pre_login.item_already_exist_in_cart')}
        onClose={() => {
          setWaysAfterNotice(undefined);
          for (const { open } of waysAfterNotice) open();
        }}
      />
    </Box>
  );
}
