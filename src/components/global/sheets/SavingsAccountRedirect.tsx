import { saving_account_url } from '#/core/constants';
import { openLink } from '#/core/navigation/openLink';
import { RedirectingBox } from '../notices/RedirectingBox';

interface SavingsAccountRedirectProps {
  isVisible: boolean;
  onClose: () => void;
}

/** Tells new customers that they need a savings account first, then opens the page where they can get one. */
export const SavingsAccountRedirect = ({ isVisible, onClose }: SavingsAccountRedirectProps) => (
  <RedirectingBox
    isNTB
    isVisible={isVisible}
    onClose={() => {
      onClose();
      openLink(saving_account_url);
    }}
  />
);
