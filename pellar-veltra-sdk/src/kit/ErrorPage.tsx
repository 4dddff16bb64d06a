import { TestID } from '../settings/testIds';
import { useTranslations } from '../state/SdkContext';
import { Message } from './Message';

const TEXTS = {
  api: { title: 'apiErrorTitle', description: 'apiErrorDesc' },
  sessionExpired: { title: 'sessionExpiredTitle', description: 'sessionExpiredDesc' },
};

export type ErrorKind = keyof typeof TEXTS;

interface ErrorPageProps {
  retry?: () => void;
  testId?: string;
  type?: ErrorKind;
  errorMessage?: string;
  buttonText?: string;
}

/** Replaces a screen that can't go on. */
export function ErrorPage({ retry, testId = TestID.error, type, errorMessage, buttonText }: ErrorPageProps) {
  const translate = useTranslations();
  const { title, description } = TEXTS[type || 'api'];
  return (
    <Message
      title={translate(title)}
      description={translate(description)}
      errorMessage={errorMessage}
      buttonLabel={buttonText || translate('goBack')}
      onPress={retry}
      testId={testId}
    />
  );
}
