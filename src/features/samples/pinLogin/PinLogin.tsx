import { createJourneyNavigator } from '#/components/global/journeyNavigator';
import { EnterPin } from './EnterPin';
import { Signup } from './Signup';

/** A sample of signing up with a number, and of coming back with a PIN. */
export const PinLogin = createJourneyNavigator<'pin_login'>({ signup: Signup, enter_pin: EnterPin });
