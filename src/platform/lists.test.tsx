import { render, screen } from '@testing-library/react-native';
import { Keyboard, type ScrollViewProps } from 'react-native';
import { KeyboardAwareScrollView } from './keyboard';
import { FlatList, ScrollView, SectionList } from './lists';

// React Native's own scroll view, while a field has the focus.
jest.mock('react-native/Libraries/Components/ScrollView/ScrollView', () =>
  jest.requireActual('react-native/Libraries/Components/ScrollView/ScrollView'),
);
jest.mock('react-native/Libraries/Components/TextInput/TextInputState', () => ({
  currentlyFocusedInput: () => 'field',
  isTextInput: (view: unknown) => view === 'field',
}));

test.each<[string, (props: ScrollViewProps) => React.JSX.Element]>([
  ['ScrollView', props => <ScrollView {...props} />],
  ['FlatList', props => <FlatList data={[]} renderItem={() => null} {...props} />],
  ['SectionList', props => <SectionList sections={[]} {...props} />],
  ['KeyboardAwareScrollView', props => <KeyboardAwareScrollView {...props} />],
])('while the keyboard is open, the first tap on a button in a %s counts', async (_, List) => {
  jest.spyOn(Keyboard, 'metrics').mockReturnValue({ screenX: 0, screenY: 400, width: 360, height: 300 });
  await render(<List testID="list" />);
  const { onStartShouldSetResponderCapture, onStartShouldSetResponder } = screen.getByTestId('list').props;
  const tap = { target: 'button' };
  // The list takes the tap, to close the keyboard, only if no control inside has done so.
  expect([onStartShouldSetResponderCapture(tap), onStartShouldSetResponder(tap)]).toEqual([false, true]);
});
