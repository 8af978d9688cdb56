/*
 * Feeds `HtmlView` markup that carries scripts, unknown tags or broken syntax, and expects the
 * readable text to be drawn without a trace of the rest. A second test presses links and looks at
 * what reaches `Linking.openURL`, which is replaced so that nothing opens.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Linking, View } from 'react-native';
import { HtmlView } from './HtmlView';

/**
 * `HtmlView` draws its content only once its width is above 0. No layout runs in tests, so the
 * event hands it 300; until then its outer View is the only one to find.
 */
const show = (html: string) => {
  render(<HtmlView data={html} />);
  fireEvent(screen.UNSAFE_getByType(View), 'layout', { nativeEvent: { layout: { width: 300 } } });
};

// The renderer takes its time to load.
beforeAll(() => import('./HtmlContent'));

test.each([
  ['scripts', '<script>evil()</script><p>Safe<style>p { color: red }</style></p><noscript>evil()</noscript>'],
  ['other pages and forms', '<iframe src="//example.org">evil()</iframe><p>Safe</p><object data="x">evil()</object>'],
  ['event attributes', '<p onclick="evil()" style="width: expression(evil())">Safe</p><svg onload="evil()"></svg>'],
  ['broken tags', '<p>Safe</b></div><ul><li><a href=><table></td></p><img src="" width="wide"><<>&#xZZ;</'],
  ['unknown tags', '<center><font color="red"><o:p>Safe</o:p></font></center>'],
  ['broken styles', '<p style="color:;font-size:-1e999px;margin:url(;}{" class="a b">Safe</p><ol start="x"><li>1'],
])('%s do no harm', async (_case, html) => {
  show(html);
  expect(await screen.findByText('Safe')).toBeTruthy();
  // The whole tree is searched as JSON, so a leftover in an attribute counts as well as one in a
  // text.
  expect(JSON.stringify(screen.toJSON())).not.toContain('evil');
});

test('links open outside the app, unless they would run something', async () => {
  const openURL = jest.spyOn(Linking, 'openURL').mockResolvedValue(true);
  show(
    ['www.example.org/a', 'mailto:ana@example.org', 'JavaScript:evil()', 'data:text/html,evil', '']
      .map((address, index) => `<a href="${address}">link ${index}</a> `)
      .join(''),
  );
  await screen.findByText('link 0');
  for (const link of screen.getAllByText(/link/)) fireEvent.press(link);
  expect(openURL.mock.calls).toEqual([['http://www.example.org/a'], ['mailto:ana@example.org']]);
});
