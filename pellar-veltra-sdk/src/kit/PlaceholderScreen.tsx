import { Message } from './Message';
import { SafeArea } from './SafeArea';

/** Stands in for a screen that is still to be built. */
export const PlaceholderScreen = ({ title }: { title: string }) => (
  <SafeArea>
    <Message title={title} description="This screen is on its way." buttonLabel="" />
  </SafeArea>
);
