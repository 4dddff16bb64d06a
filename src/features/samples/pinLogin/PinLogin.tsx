import { createJourneyNavigator } from '#/components/global/journeyNavigator';
import { EnterPin } from './EnterPin';
import { Signup } from './Signup';

/** A sample journey for signing up with a phone number, and signing in with a PIN. */
export const PinLogin = createJourneyNavigator<'pin_login'>({ signup: Signup, enter_pin: EnterPin });
