/*
 * Drives leads and the inbox over HTTP against one sandbox, which starts once and is reset before
 * each test. The tests count on the sample conversations being there after a reset. `sendLead`
 * plays a visitor who asks about a boat, while `list` and the callers read and answer as a given
 * person.
 */
import { type Sandbox, startSandbox } from '../server.ts';
import { API_KEY, type Call, callerOf } from '../testing/client.ts';

const PATH = '/secured/inbox/conversations';

let sandbox: Sandbox;
beforeAll(async () => {
  sandbox = await startSandbox({ generated: 0 });
});
beforeEach(() => sandbox.reset());
afterAll(() => sandbox.close());

type List = { data: { conversations: { publicId: string }[] } };

const list = async (call: Call) => (await call<List>('GET', PATH)).body.data.conversations;

/**
 * The caller is made without an address, so the buyer is known only by the email inside the lead.
 */
async function sendLead(email: string, imtId = 1001) {
  const customer = { email, firstName: 'Nora', lastName: 'New', comments: 'Is it available?' };
  const call = await callerOf(sandbox);
  return call('POST', `/app/lead?apikey=${API_KEY}`, { imtId, customer });
}

describe('the inbox', () => {
  it('carries a lead and its answer between buyer and seller', async () => {
    const nora = await callerOf(sandbox, 'nora.new@test.example');
    const sam = await callerOf(sandbox, 'sam.seller@test.example');
    // Differs from Nora's address only in capitals, so her account is found only if the lead's
    // email is lowercased first.
    await sendLead('Nora.New@test.example');

    // The inbox lists the newest conversation first, which puts this lead ahead of Sam's sample.
    const [forSam] = await list(sam);
    const messagesPath = `${PATH}/${forSam?.publicId}/messages`;
    expect(forSam).toMatchObject({
      whoAmI: 'seller',
      sellerUnreadMessageCount: 1,
      lastMessageText: 'Is it available?',
    });
    await sam('POST', messagesPath, { text: 'Yes' });
    expect(await list(nora)).toMatchObject([
      { whoAmI: 'buyer', buyerUnreadMessageCount: 1, lastMessageText: 'Yes' },
    ]);

    // The second lead has to go on in the same conversation: one notice, then question, answer,
    // question. A newly opened one would hold a notice and a single question.
    await sendLead('nora.new@test.example');
    expect((await nora('GET', messagesPath)).body).toMatchObject({
      data: {
        messages: ['SYSTEM', 'USER', 'USER', 'USER'].map((messageType) => ({ messageType })),
      },
    });
  });

  it('shows a stranger to the seller alone, and refuses a lead without a listing', async () => {
    const sam = await callerOf(sandbox, 'sam.seller@test.example');
    await sendLead('stranger@test.example');
    // The sample about boat 1001 and the stranger's new conversation.
    expect(await list(sam)).toHaveLength(2);
    expect((await sendLead('stranger@test.example', 5)).status).toBe(400);
  });

  it('takes no message for a dealer, for spam, or from an outsider', async () => {
    const bella = await callerOf(sandbox, 'bella.buyer@test.example');
    const nora = await callerOf(sandbox, 'nora.new@test.example');
    // Ids follow the order of the samples: conv-2 is with a dealer, conv-3 is marked as spam, and
    // conv-1 is open but not Nora's.
    for (const [call, id] of [
      [bella, 'conv-2'],
      [bella, 'conv-3'],
      [nora, 'conv-1'],
    ] as const) {
      const answer = await call('POST', `${PATH}/${id}/messages`, { text: 'Hello' });
      expect(answer).toMatchObject({ status: 200, body: { status: 'error' } });
    }
  });
});
