import { act, render, screen, userEvent } from '@testing-library/react-native';
import { useState } from 'react';
import { Keyboard, Platform, Text } from 'react-native';
import type { PagerViewProps } from 'react-native-pager-view';
import { TabPages } from './TabPages';

/** The phone's pager: what the tab view has asked for, and how it hears of a new page. */
const mockPager = { report: (_page: number) => {}, opened: [] as string[] };

jest.mock('react-native-pager-view', () => {
  const { Component } = require('react');
  return class Pager extends Component<PagerViewProps> {
    setPage = (page: number) => mockPager.opened.push(`slides to ${page}`);
    setPageWithoutAnimation = (page: number) => mockPager.opened.push(`jumps to ${page}`);
    render() {
      mockPager.report = position => this.props.onPageSelected({ nativeEvent: { position } });
      return this.props.children;
    }
  };
});

beforeEach(() => {
  mockPager.opened = [];
});
afterEach(() => jest.restoreAllMocks());

const routes = [
  { key: 'first', title: 'First' },
  { key: 'second', title: 'Second' },
];

function Pages() {
  const [index, setIndex] = useState(1);
  return (
    <>
      <Text>Chosen: {routes[index].title}</Text>
      <TabPages
        navigationState={{ index, routes }}
        onIndexChange={setIndex}
        renderScene={({ route }) => <Text>{`Page: ${route.title}`}</Text>}
      />
    </>
  );
}

const report = (page: number) => act(() => mockPager.report(page));

test('keeps the chosen page if Android’s pager opens another one', async () => {
  jest.replaceProperty(Platform, 'OS', 'android');
  await render(<Pages />);
  await report(0);
  expect(screen.getByText('Chosen: Second')).toBeOnTheScreen();
  expect(mockPager.opened).toEqual(['jumps to 1']);

  await report(1);
  await report(0);
  expect(screen.getByText('Chosen: First')).toBeOnTheScreen();
  await userEvent.press(screen.getByRole('tab', { name: 'Second' }));
  expect(mockPager.opened.at(-1)).toBe('slides to 1');
});

test('closes the keyboard when a tab is pressed', async () => {
  const dismiss = jest.spyOn(Keyboard, 'dismiss');
  await render(<Pages />);
  expect(dismiss).not.toHaveBeenCalled();
  await userEvent.press(screen.getByRole('tab', { name: 'First' }));
  expect(dismiss).toHaveBeenCalled();
});
