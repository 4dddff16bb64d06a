import { SafeArea } from '#/components/global/layout/SafeArea';
import { navigate, useParams } from '#/core/navigation/navigation';
import { AuthHeader } from '../AuthHeader';
import { KycStep } from './KycStep';
import { SignatureStep } from './SignatureStep';

/** Checks an existing customer of the bank (ETB): first their signature, in a later step their KYC. */
export function RedirectionETB() {
  const { stepperCount, isUserOnboarded, isRedirectedFromKYCForm } = useParams<'auth', 'etb_redirection'>();
  const leave = () => navigate('landing', { screen: isUserOnboarded ? 'dashboard' : 'home' });
  return (
    <SafeArea flex={1} backgroundColor="mainBackground" edges={['bottom']}>
      <AuthHeader showProgress={stepperCount !== 2} progressInPercent={30} onBack={leave} />
      {stepperCount === 2 ? (
        <KycStep
          isUserOnboarded={isUserOnboarded}
          isRedirectedFromKYCForm={isRedirectedFromKYCForm}
          onLater={leave}
        />
      ) : (
        <SignatureStep onLater={leave} />
      )}
    </SafeArea>
  );
}
