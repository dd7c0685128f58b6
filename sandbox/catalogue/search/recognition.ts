/*
 * Answers searches by words and by photo. Words are matched against the makes in stock, which are
 * collected on each request; a photo gets a fixed answer.
 */
import { failure } from '../../http/answers.ts';
import type { Route } from '../../http/types.ts';
import { asRecord, asText } from '../../http/values.ts';
import { answerPrompt } from './prompt.ts';
import type { Stock } from './search.ts';

/** Searches by words and by a photo. The sandbox sees the same cruiser in every photo. */
export function createRecognitionRoutes({ boats }: Stock): Route[] {
  return [
    {
      method: 'GET',
      path: '/quaymart-tpp/ai-provider/search/text',
      handler: ({ query }) => ({
        json: answerPrompt(query.prompt ?? '', new Set(boats.map(({ make }) => make))),
      }),
    },
    {
      method: 'POST',
      path: '/image-search',
      handler: ({ json, origin }) => {
        // The image only has to be present as text. Its content isn't looked at, and a request
        // without one gets a 400.
        if (!asText(asRecord(json).image)) return failure(400, 'No image');
        return {
          json: {
            parameters: [{ make: 'Sea Ray', models: ['Sundancer 320'] }],
            url: `${origin}/boats/make-sea-ray/`,
            description: 'A cruiser',
            isBoat: true,
          },
        };
      },
    },
  ];
}
