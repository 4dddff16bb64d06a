import { Text } from '#/components/global/Text';
import testID from '#/components/global/testID';
import { testIds } from '#/components/global/testIds';
import { openExternalUrl } from '#/core/navigation/openLink';
import { piecesOf } from './faqText';

const ids = testIds.chatBotKey;

/** A message from the bank, whose e-mail addresses are links. */
export const DynamicMessage = ({ message }: { message: string }) => (
  <Text
    variant="text14"
    color="infoText"
    paddingVertical="spacing20"
    {...testID(`${ids.chat_bot_dynamic_messgae} ${message}`)}
  >
    {piecesOf(message).map(({ text, start, address }, index) =>
      address ? (
        <Text
          key={start}
          variant="text14M"
          color="primaryColor"
          style={{ textDecorationLine: 'underline' }}
          onPress={() => openExternalUrl(`mailto:${address}`)}
          {...testID(`${ids.email_label}-${start}`)}
        >
          {text}
        </Text>
      ) : (
        <Text key={start} variant="text14" color="infoText" {...testID(`${ids.part_text}_${index}`)}>
          {text}
        </Text>
      ),
    )}
  </Text>
);
