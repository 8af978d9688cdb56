/*
 * Checks the help requests against faked answers, and the mail link that helpMail builds on both
 * systems. The request tests dispatch an action, wait for the state and look at what was asked and
 * stored. The mail test takes the link apart again and compares it with what the visitor wrote.
 */
import { Platform } from 'react-native';
import { openFeatures } from '../../testing/openFeatures';
import { help } from '.';
import { helpMail } from './helpMail';
import { HelpActions } from './helpSlice';

test.each([
  [[], undefined, '/cms/faq/category/'],
  [['3'], 'card', '/cms/faq/category/3'],
])('questions of the categories %j about "%s"', async (category, search, path) => {
  const { ask, calls } = await openFeatures([help], { [path]: [{ question: 'Why?', answer: '<p>So</p>', nid: '1' }] });
  const state = await ask(HelpActions.helpRequest(category, search, 1));
  expect(calls[0]?.queryParams).toMatchObject({ search, page: 1 });
  // The slice renames the fields, question to name and answer to content, and drops nid.
  expect(state.help.help).toEqual([{ name: 'Why?', content: '<p>So</p>' }]);
});

test('the contact is the first one, and a failure leaves the one before', async () => {
  const contact = { email: 'help@campus.example' };
  // The second, empty record is there to prove that the first one is taken.
  const { ask, answers } = await openFeatures([help], { '/cms/faqcontact': [contact, {}] });
  expect((await ask(HelpActions.helpContactRequest())).help.contact).toEqual(contact);
  // Text in place of a list makes the second request fail, and the contact stored before must
  // survive it.
  answers['/cms/faqcontact'] = '<html>';
  expect((await ask(HelpActions.helpContactRequest())).help.contact).toEqual(contact);
});

/**
 * Each odd character could break a link: a bare & would start a new parameter, # would cut the
 * rest off, and % would be read as an escape.
 */
const request = {
  name: 'Ana & Co',
  surname: 'Río',
  email: 'ana+1@mail.example',
  prefix: '+34',
  phone: '000000000',
  message: 'Is it 100% free?\nA < B & C #1 &cc=all@mail.example',
};

test.each(['android', 'ios'] as const)('on %s the mail holds every character of the visitor', (system) => {
  jest.replaceProperty(Platform, 'OS', system);
  const link = new URL(helpMail('help@campus.example', request));
  expect(link.pathname).toBe('help@campus.example');
  // If the & of the message were left bare, cc would turn up here as a third parameter and the
  // mail would gain a recipient.
  expect([...link.searchParams.keys()]).toEqual(['subject', 'body']);
  const body = link.searchParams.get('body') ?? '';
  // On iOS the body is HTML, so breaks and entities are turned back. &amp; comes last: undone
  // first, a written '&lt;', which is sent as '&amp;lt;', would end up as '<'.
  const text =
    system === 'ios'
      ? body.replace(/<br>/g, '\n').replace(/&lt;/g, '<').replace(/&amp;/g, '&')
      : body.replace(/\r\n/g, '\n');
  // The last four lines are the phone, with prefix and number joined, an empty line and the two
  // lines of the message.
  expect(text.split('\n').slice(-4)).toEqual([
    expect.stringMatching(/: \+34000000000$/),
    '',
    ...request.message.split('\n'),
  ]);
  expect(text).toContain('Ana & Co');
});
