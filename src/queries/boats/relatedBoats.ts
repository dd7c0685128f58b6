/*
 * Requests listings by their ids, and boats similar to one listing. Both functions absorb a failed
 * request: the error goes to crash reporting with the backend's message, if there is one, and the
 * caller gets a result without boats instead of a rejection.
 */
import { crashReports } from '@/platform/crashReports';
import { API_ROUTES } from '@/shared/constants/apiRoutes';
import { DEFAULT_CURRENCY } from '@/shared/constants/units';
import { http } from '@/store';
import type { ListingSummary } from '@/utils/boats/types';
import { addressPiece, backendMessage } from '@/utils/http';

type SimilarBoats = { boats: ListingSummary[]; query?: { class?: string } };

const report = (text: string, error: unknown) => {
  // Callers do not wait for the recording, so the empty catch keeps its failure from becoming an
  // unhandled rejection.
  crashReports.recordError(new Error(`${text}${backendMessage(error) ?? ''}`)).catch(() => {});
};

/** Listings by their ids; an error leaves the list empty. */
export const getRelatedBoats = async (
  ids?: readonly (number | string)[],
): Promise<ListingSummary[]> => {
  if (!ids?.length) return [];
  try {
    // Each id goes through addressPiece before the joining, so the commas stay separators: 7 and 8
    // give ids=7,8.
    const list = ids.map(addressPiece).join(',');
    const { data } = await http.get<{ records?: ListingSummary[] }>(
      `${API_ROUTES.RELATED_BOATS}?ids=${list}&currency=${DEFAULT_CURRENCY}`,
    );
    return data.records ?? [];
  } catch (error) {
    report('Error fetching related boats', error);
    return [];
  }
};

/** Boats of the same class, and the search that finds more of them. */
export const getSimilarBoats = async (id: number | string): Promise<SimilarBoats> => {
  try {
    const { data } = await http.get<{
      boats: ListingSummary[];
      searchParameters?: { class?: string };
    }>(`${API_ROUTES.SIMILAR_BOATS}/${addressPiece(id)}?pageSize=10`);
    return { boats: data.boats, query: data.searchParameters };
  } catch (error) {
    report('Error fetching similar boats', error);
    return { boats: [], query: { class: '' } };
  }
};
