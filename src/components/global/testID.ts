import { Platform } from 'react-native';
import { isProdEnv } from '#/platform/build';

interface TestIdProps {
  testID?: string;
  accessible?: true;
  accessibilityLabel?: string;
}

/**
 * The properties by which tests find a control. On Android, test tools read the accessibility label. Production builds
 * don't set it. Otherwise screen readers would read out the identifiers.
 */
export default function testID(id?: string): TestIdProps {
  if (!id) return {};
  const isReadAsLabel = Platform.OS === 'android' && !isProdEnv;
  return { testID: id, ...(isReadAsLabel && { accessible: true, accessibilityLabel: id }) };
}
