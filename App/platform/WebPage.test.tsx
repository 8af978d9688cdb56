/*
 * Renders the page around a mocked web view and calls the handlers it was given, to see whether a
 * link loads, is rewritten or goes to `openLink`, and when an ended page is reloaded.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { type Ref, useImperativeHandle } from 'react';
import { View, type ViewProps } from 'react-native';
import { openLink } from './links';
import { WebPage } from './WebPage';

const mockView = { injectJavaScript: jest.fn(), reload: jest.fn() };
function MockWebView({ ref, ...props }: ViewProps & { ref: Ref<typeof mockView> }) {
  useImperativeHandle(ref, () => mockView);
  return <View testID="page" {...props} />;
}
// Jest moves this above the imports, and lets the factory name only outside variables that begin
// with `mock`.
jest.mock('react-native-webview', () => ({ WebView: MockWebView }));
jest.mock('./links', () => ({ openLink: jest.fn(async () => undefined) }));

beforeEach(() => jest.clearAllMocks());
const page = () => screen.getByTestId('page');

test('links without encryption stay on their own site, and open outside when it sends them back or is another one', () => {
  render(<WebPage address="http://www.campus.example/login" />);
  expect(page().props.source).toEqual({ uri: 'https://www.campus.example/login' });
  const follow = (url: string) => page().props.onShouldStartLoadWithRequest({ url });
  expect(follow('https://other.example/')).toBe(true);
  expect(follow('http://campus.example/home')).toBe(false);
  expect(mockView.injectJavaScript).toHaveBeenCalledWith('location.href = "https://campus.example/home"; true');
  expect(openLink).not.toHaveBeenCalled();
  // The first address was rewritten a moment ago, so the loop guard of 10 seconds now sends it
  // outside. The second has a port, which makes its host another site; the last is no page at all.
  const outside = ['http://campus.example/home', 'http://campus.example:8080/', 'http://other.example/', 'tel:112'];
  expect(outside.map(follow)).toEqual([false, false, false, false]);
  expect(jest.mocked(openLink).mock.calls.flat()).toEqual(outside);
  expect(mockView.injectJavaScript).toHaveBeenCalledTimes(1);
});

test('a page that the phone has ended is loaded again, but not one that ends each time', () => {
  jest.useFakeTimers();
  render(<WebPage address="https://campus.example/" />);
  const end = () => fireEvent(page(), 'contentProcessDidTerminate');
  end();
  end();
  expect(mockView.reload).toHaveBeenCalledTimes(1);
  // The fake clock moves `Date.now` too, so 60 seconds exceed the guard's 10 and the next end
  // reloads again.
  jest.advanceTimersByTime(60_000);
  end();
  expect(mockView.reload).toHaveBeenCalledTimes(2);
});
