import { SafeFrame, type SafeFrameProps } from '#/components/packages/SafeFrame';
import { type ErrorKind, ErrorPage } from './ErrorPage';
import { Loader } from './Loader';

export interface SafeAreaProps extends SafeFrameProps {
  /** Replaces the content with the error page. */
  apiError?: boolean;
  errorType?: ErrorKind;
  /** Called by the button of the error page. */
  retry?: () => void;
  disableLoading?: boolean;
  errorMessage?: string;
  errorButtonText?: string;
}

/** The frame of every screen. */
export const SafeArea = ({
  children,
  apiError,
  errorType,
  retry,
  disableLoading,
  errorMessage,
  errorButtonText,
  ...frame
}: SafeAreaProps) => (
  <SafeFrame {...frame} overlay={!disableLoading && <Loader />}>
    {apiError ? (
      <ErrorPage type={errorType} retry={retry} errorMessage={errorMessage} buttonText={errorButtonText} />
    ) : (
      children
    )}
  </SafeFrame>
);
