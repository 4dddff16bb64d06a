import { Platform } from 'react-native';

interface TestIdProps {
  testID?: string;
  accessible?: true;
  accessibilityLabel?: string;
}

/** The properties by which tests find a control. On Android they read the accessibility label. */
export default function testID(id?: string): TestIdProps {
  if (!id) return {};
  return Platform.OS === 'android' ? { accessible: true, accessibilityLabel: id } : { testID: id };
}
