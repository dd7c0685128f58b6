/*
 * Checks that a failed open settles the launch parameters as null, so a caller gets no link left
 * over from an earlier start.
 */
import branch from 'react-native-branch';

import { linkAttribution } from './native';

jest.mock('react-native-branch', () => ({
  __esModule: true,
  default: {
    subscribe: jest.fn(),
    disableTracking: jest.fn(),
    // Answers with an old link, so the test would fail if the wrapper passed this on.
    getLatestReferringParams: async () => ({ '+url': 'https://a.example/of-the-last-start' }),
  },
}));

test('a start that the link service knows nothing of does not follow the link of the last one', async () => {
  const onOpenComplete = jest.fn();
  linkAttribution.subscribe({ onOpenStart: () => {}, onOpenComplete });
  const told = linkAttribution.getLatestReferringParams();

  // The wrapper gives the SDK a callback of its own, so the test takes it from the mock and plays
  // the SDK's part.
  const { onOpenComplete: answer } = jest.mocked(branch.subscribe).mock.calls[0]![0] as {
    onOpenComplete: typeof onOpenComplete;
  };
  answer({ error: 'no network', params: undefined });
  expect(onOpenComplete).toHaveBeenCalledTimes(1);
  expect(await told).toBeNull();
});
