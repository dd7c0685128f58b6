/*
 * Checks the channel read from a share target: the part between slash and last dot in lower case,
 * otherwise 'other'.
 */
import { getChannelFromMessage } from './share';

test.each([
  ['com.example.chat/com.example.chat.ui.ShareActivity', 'com.example.chat.ui'],
  ['com.example.mail/com.example.Mail.Compose', 'com.example.mail'],
  ['Copied\na/b.c', 'b'],
  ['Copied to the clipboard.', 'other'],
  ['com.example/undefined.Target', 'other'],
  [undefined, 'other'],
])('%j was shared to %s', (target, channel) => {
  expect(getChannelFromMessage(target)).toBe(channel);
});
